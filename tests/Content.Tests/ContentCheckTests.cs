/// <summary>The shipped content is whole, and each kind of mistake in a copy of it is found where it stands.</summary>
public sealed class ContentCheckTests : IDisposable
{
    /// <summary>Stands in the copy in place of the first arena's board, which may be redrawn.</summary>
    private const string Board = """
        # A ring round three wonders.
        1>  m   x   w0  w0  m   b
        f   .   .   W0  .   .   m
        m   .   .   .   .   .   x
        w2  .   .   .   .   W1  w1
        w2  W2  .   .   .   .   w1
        h   .   .   .   .   .   m
        b   m   f   o   x   ?a  2<
        draw: x B f
        """;

    /// <summary>
    /// xUnit builds a new instance for each test case, so each case has a folder of its own, and
    /// `Dispose` deletes it afterwards. The folder starts out empty: a test has to call
    /// `CopyContent` or `Change` before it runs the check on it.
    /// </summary>
    private readonly string copy = Directory.CreateTempSubdirectory("content").FullName;

    public void Dispose() => Directory.Delete(copy, recursive: true);

    /// <summary>
    /// Runs on the real content folder and not on a copy. The other tests lean on this result,
    /// because a fault in the shipped content would turn up in their copies too.
    /// </summary>
    [Fact]
    public void TheShippedContentHasNoMistakes() => Assert.Empty(ContentCheck.Run(ContentFolder.Find().Root));

    /// <param name="fault"># stands for the number of the changed line.</param>
    [Theory]
    [InlineData("tables/Battle/Engine/ManaExcelEntity.csv", "\n1,1,", "\n1,first,", ":#: startTurn: \"first\" is not a whole number")]
    [InlineData("tables/Battle/Engine/ManaExcelEntity.csv", "\n2,", "\n1,", ":#: ID 1 stands in line 2 already")]
    [InlineData("tables/Battle/Engine/ManaExcelEntity.csv", "manaGained", "mana", ":#: ManaExcelEntity has no member mana")]
    [InlineData("tables/Battle/Engine/ManaExcelEntity.csv", "\n2,", "\n2", ": is no table")]
    [InlineData("tables/Battle/Npcs/NPCExcelEntity.csv", "Angel,NPC_Angel,14", "Angel,NPC_Angel,20002", ":#: BaseCardExcelEntity has no row 20002")]
    [InlineData("tables/Battle/Cards/BaseCardExcelEntity.csv", ",Missile,", ",Misile,", ":#: there is no sprite Sprite/CardUISprite/Misile")]
    [InlineData("tables/Battle/Cards/BaseCardExcelEntity.csv", "BasicMissileCard", "BasicMisileCard", ":#: there is no class BasicMisileCard")]
    [InlineData("tables/Battle/Cards/BaseCardExcelEntity.csv", "\n2,BasicM", "\n20002,BasicM", ":#: CardLevelExcelEntity has no rows of 20002")]
    [InlineData("tables/Battle/Cards/BaseCardExcelEntity.csv", "\n2,BasicM", "\n4999,BasicM", ":#: CardExpertPointExcelEntity has no rows of 4999")]
    [InlineData("tables/Collection/CardLevelExcelEntity.csv", "\n76,9,", "\n76,16,", "CardLevelExcelEntity lacks its levels 9")]
    [InlineData("tables/Collection/CardLevelExcelEntity.csv", "\n0,1,0,,,,,,,,,", "\n0,1,0,,,,,,,,9000,", ":#: the deck of the cards that bring the most life")]
    [InlineData("tables/Arena/ArenaSettingExcelEntity.csv", "metaV2", "metaV3", ":#: there is no map metaV3")]
    [InlineData("tables/Data/ParamExcelEntity.csv", "FirstDeck_1,", "FirstDeck_1,20002:", "BaseCardExcelEntity has no row 20002")]
    [InlineData("tables/Events/Party/MultiFFA_MainExcelEntity.csv", ",Party,", ",Party,50010:", ":#: CardLevelExcelEntity has no rows of 50010")]
    [InlineData("tables/Battle/Ai/AI_UsingDeckExcelEntity.csv", "Starter,-1,", "Starter,1,", "AI_UsingDeckExcelEntity has no rows of Starter in place -1")]
    [InlineData("tables/Battle/Ai/AI_UsingDeckExcelEntity.csv", "Starter,1,", "Starter,0,", ":#: a deck has one card in each place")]
    [InlineData("tables/Battle/Ai/AI_RuleBaseStateExcelEntity.csv", "HandsHasX,1,", "HandsHasX,20002,", "BaseCardExcelEntity has no row 20002")]
    [InlineData("tables/Battle/Engine/BattleStartRuleExcelEntity.csv", "3:4", "3:100", ":#: it needs 200 blessings")]
    [InlineData("tables/Events/FairFight/IntervalPaymentExcelEntity.csv", "2,3,Diamond", "3,4,Diamond", "has no rows of FairFightBlessing from 2")]
    [InlineData("tables/Events/EventScheduleExcelEntity.csv", "Open", "Close", ":#: EventScheduleExcelEntity has no rows of 2, Open")]
    [InlineData("tables/Shop/ShopPriceExcelEntity.csv", "\n", "\nEmpty,Diamond,,Constant,\n", ":#: a price is above 0")]
    [InlineData("tables/Collection/CharacterModelExcelEntity.csv", "Default,TRUE", "Default,FALSE", "has no rows of 1011, IsDefaultModel True")]
    [InlineData("tables/Campaign/PvESeriesDataExcelEntity.csv", "PassCertainStage-0-3", "PassPreviousStage", ":#: only a stage can be unlocked by")]
    [InlineData("tables/Missions/LoginNDayRewardExcelEntity.csv", "2021Ann,4", "2021Ann,8", ":#: the days are numbered 1, 2, 3 …")]
    [InlineData("texts/Collection/zh/CardNameCategory.csv", "\n1,", "\n20001,", "BaseCardExcelEntity.csv:3: cardName has no text in zh")]
    [InlineData("texts/en/UICommonText.csv", "\nCancel,", "\nQuit2,", "texts: UICommonText/Quit2 has no text in zh")]
    [InlineData("texts/Battle/zh/BattleUIText.csv", "{0}", "{1}", "BattleUIText/None has different placeholders: \"{0}\" in en, \"{1}\" in zh")]
    [InlineData("texts/Collection/en/CardNameCategory.csv", "id,text", "id,words", ":#: a text sheet has the columns id and text")]
    [InlineData("maps/metaV2.map", "2<", "2>", ": the start on (6,0) does not face along the ring")]
    [InlineData("maps/metaV2.map", "2<", ".", ": it has no start for two players")]
    [InlineData("maps/metaV2.map", "b   m   f", "b   m   .", ": slot (1,0) is not part of one closed ring")]
    [InlineData("maps/metaV2.map", "W0", "W9", ":2: w0 belongs to no wonder")]
    [InlineData("maps/metaV2.map", "2<", "2<\nslot: 0 0 Wonder 7", ": slot (0,0) belongs to wonder 7, which is missing")]
    [InlineData("maps/metaV2.map", "2<", "2<\nslot: 0 0 Portal 3 3", ": the portal on (0,0) leads to no slot")]
    [InlineData("maps/metaV2.map", "2<", "2<\nnpc: 1 0 Spring 1", ": Spring can't stand on a board from the start")]
    [InlineData("maps/metaV2.map", "h   .", "ö   .", ":#: ö stands for nothing")]
    [InlineData("maps/metaV2.map", "draw:", "#", "is drawn from the group \"GainCard\", which is missing or empty")]
    public void AMistakeIsNamedWithFileAndLine(string file, string right, string wrong, string fault)
    {
        // The edit to the copy happens here, inside the argument. `Change` runs even when the
        // fault holds no #, and its line number then goes unused.
        fault = fault.Replace("#", $"{Change(file, right, wrong)}");

        // Has to come after `Change`, which both fills the copy and plants the mistake.
        var faults = ContentCheck.Run(copy).Select(found => found.ToString()).ToList();

        Assert.Contains(faults, found => found.Contains(fault[0] == ':' ? file + fault : fault));
    }

    /// <summary>
    /// The counterpart to the test above: these edits change the content too, but the check has to
    /// accept them without a single fault.
    /// </summary>
    [Theory]
    [InlineData("tables/Events/FairFight/IntervalPaymentExcelEntity.csv", "1,2,Diamond", "1,3,Diamond")]
    [InlineData("tables/Battle/Engine/GameModeExcelEntity.csv", "BattleSetting_UnlimitedTime", "")]
    [InlineData("tables/Shop/ShopSlotContentExcelEntity.csv", "1,0:1:2:3:4:5:6", "0,")]
    public void AnUnusualRowIsNoMistake(string file, string usual, string unusual)
    {
        // The returned line number isn't needed, but the assertion inside `Change` is. If the
        // usual text were no longer in the file, the check would run on unchanged content and this
        // test would prove nothing.
        Change(file, usual, unusual);
        Assert.Empty(ContentCheck.Run(copy));
    }

    [Fact]
    public void SeveralFeaturesAddTextsToOneCategoryButNotTheSameId()
    {
        // Adds a second sheet of the same category under another feature folder. Zebra is found
        // only in the new sheet and 21 comes from the one in Collection, so finding both shows
        // that the sheets are merged and neither replaces the other.
        CopyContent();
        var sheet = Path.Combine(Directory.CreateDirectory(Path.Combine(copy, "texts/Zoo/en")).FullName, "CardNameCategory.csv");
        File.WriteAllText(sheet, "id,text\nZebra,Stripes\n");
        List<ContentFault> faults = [];
        var texts = ContentSource.Read(new ContentFolder(copy), faults).Languages["en"].categories["CardNameCategory"].texts;
        Assert.Empty(faults);
        Assert.Equal("Stripes", texts["Zebra"]);
        Assert.Contains("21", texts.Keys);

        File.AppendAllText(sheet, "21,Again\n");
        Assert.StartsWith("texts/Zoo/en/CardNameCategory.csv:3: 21 has a text already, in texts/Collection/en/", $"{Assert.Single(ContentCheck.Run(copy))}");
    }

    [Fact]
    public void AnEmptyTableFileIsAMistake()
    {
        CopyContent();
        File.WriteAllText(Path.Combine(copy, "tables/Battle/Engine/ManaExcelEntity.csv"), "");
        // `Assert.Single` makes sure that the empty file is reported once, with no further faults
        // following from the missing rows.
        Assert.Contains("ManaExcelEntity.csv: is no table: it is empty", Assert.Single(ContentCheck.Run(copy)).ToString());
    }

    [Fact]
    public void KeptContentThatWasCutShortIsMadeAnew()
    {
        CopyContent();
        var cache = Path.Combine(copy, "cache");
        // The first load finds no cache, so it reads the content and leaves exactly one file
        // behind. Its map count is what the later loads are measured against.
        var maps = ContentCache.Load(new ContentFolder(copy), cache).Maps.Count;
        var kept = Assert.Single(Directory.GetFiles(cache));
        var whole = File.ReadAllBytes(kept);
        // Tries a file with nothing in it and one that breaks off halfway. Both are cut from the
        // bytes read before the loop, so the second round doesn't depend on what the first load
        // left on disk.
        foreach (var length in (int[])[0, whole.Length / 2])
        {
            File.WriteAllBytes(kept, whole[..length]);
            Assert.Equal(maps, ContentCache.Load(new ContentFolder(copy), cache).Maps.Count);
        }
    }

    [Fact]
    public void NewContentIsKeptBesideManyFilesWithALaterDate()
    {
        var cache = Directory.CreateDirectory(Path.Combine(copy, "cache")).FullName;
        // Ten empty files dated a day ahead make the file that `Load` is about to write the oldest
        // one in the folder.
        for (var i = 0; i < 10; i++)
        {
            var other = Path.Combine(cache, $"{i}.bytes");
            File.WriteAllText(other, "");
            File.SetLastWriteTimeUtc(other, DateTime.UtcNow.AddDays(1));
        }
        CopyContent();
        ContentCache.Load(new ContentFolder(copy), cache);

        // Ten old files and one new make eleven, so one must have been removed. The ten were
        // written empty, so a file with any length is the new one. A clean-up that went by date
        // alone would have deleted just that file, and the second assertion would fail.
        Assert.Equal(10, Directory.GetFiles(cache).Length);
        Assert.Contains(Directory.GetFiles(cache), static file => new FileInfo(file).Length > 0);
    }

    /// <summary>Whoever draws a board copies these lines.</summary>
    [Fact]
    public void TheLinesInTheMapEditorsReadmeGiveABoardItsIslandAndItsRow()
    {
        CopyContent();
        // The content may hold a board that somebody has made after the example.
        var readme = File.ReadAllLines(Path.Combine(ContentFolder.Find().Root, "../src/Client/MapEditor/README.md"))
            .Select(static line => line.Trim().Replace("Square", "Example").Replace("202,", "20200,"));
        // The board is saved under the name that the two readme lines carry after the replacement,
        // so that they refer to a map that exists.
        File.WriteAllText(Path.Combine(copy, "maps/Example.map"), Board);
        var islands = Path.Combine(copy, "art/sprites/Islands.art");
        var lines = File.ReadAllLines(islands).ToList();
        // The island's line goes directly below the first line that starts with "all ". If there
        // were none, `FindIndex` would give -1 and the line would land at the top of the file.
        // `Single` fails if the readme has no such line or more than one.
        lines.Insert(lines.FindIndex(static line => line.StartsWith("all ")) + 1, readme.Single(static line => line.StartsWith("Island_Example ")));
        File.WriteAllLines(islands, lines);
        // The row is written straight after the last character of the table, so the shipped file
        // has to end with a line break, or the row would run on from the one before it.
        File.AppendAllLines(Path.Combine(copy, "tables/Arena/ArenaSettingExcelEntity.csv"), [readme.Single(static line => line.StartsWith("20200,"))]);

        Assert.Empty(ContentCheck.Run(copy));
    }

    /// <returns>The number of the line in which the file differs.</returns>
    private int Change(string file, string from, string to)
    {
        CopyContent();
        var path = Path.Combine(copy, file);
        var text = File.ReadAllText(path);
        // Only the first match is replaced, so the text searched for has to be specific enough. A
        // leading line break, as in "\n1,1,", ties it to the start of a row, and such a text can't
        // match in the first line of the file.
        var place = text.IndexOf(from, StringComparison.Ordinal);
        Assert.True(place >= 0, $"{file} holds no {from}");
        File.WriteAllText(path, text[..place] + to + text[(place + from.Length)..]);
        return 1 + text[..(place + from.AsSpan().CommonPrefixLength(to))].Count(static letter => letter == '\n');
    }

    private void CopyContent()
    {
        ContentCopy.Make(copy);
        File.WriteAllText(Path.Combine(copy, "maps/metaV2.map"), Board);
    }
}
