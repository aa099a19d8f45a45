/// <summary>The shipped content is whole, and each kind of mistake in a copy of it is found where it stands.</summary>
public sealed class ContentCheckTests : IDisposable
{
    private readonly string copy = Directory.CreateTempSubdirectory("content").FullName;

    public void Dispose() => Directory.Delete(copy, recursive: true);

    [Fact]
    public void TheShippedContentHasNoMistakes() => Assert.Empty(ContentCheck.Run(ContentFolder.Find().Root));

    [Theory]
    [InlineData("tables/Battle/Engine/ManaExcelEntity.csv", "1,1,4,15", "1,1,4,many", ":2: manaGained: \"many\" is not a whole number")]
    [InlineData("tables/Battle/Engine/ManaExcelEntity.csv", "2,5,8,20", "1,5,8,20", ":3: ID 1 stands in line 2 already")]
    [InlineData("tables/Battle/Engine/ManaExcelEntity.csv", "manaGained", "mana", ":1: ManaExcelEntity has no member mana")]
    [InlineData("tables/Battle/Engine/ManaExcelEntity.csv", "2,5,8,20", "2,5", ": is no table")]
    [InlineData("tables/Battle/Npcs/NPCExcelEntity.csv", "Angel,NPC_Angel,14", "Angel,NPC_Angel,1400", ":14: BaseCardExcelEntity has no row 1400")]
    [InlineData("tables/Battle/Cards/BaseCardExcelEntity.csv", ",Missile,", ",Misile,", ":4: there is no sprite Sprite/CardUISprite/Misile")]
    [InlineData("tables/Battle/Cards/BaseCardExcelEntity.csv", "BasicMissileCard", "BasicMisileCard", ":4: there is no class BasicMisileCard")]
    [InlineData("tables/Battle/Cards/BaseCardExcelEntity.csv", "\n2,BasicM", "\n20002,BasicM", ":4: CardLevelExcelEntity has no rows of 20002")]
    [InlineData("tables/Battle/Cards/BaseCardExcelEntity.csv", "\n2,BasicM", "\n302,BasicM", ":4: CardExpertPointExcelEntity has no rows of 302")]
    [InlineData("tables/Collection/CardLevelExcelEntity.csv", "\n76,9,", "\n76,16,", "CardLevelExcelEntity lacks its levels 9")]
    [InlineData("tables/Collection/CardLevelExcelEntity.csv", "\n0,1,0,,,,,,,,,", "\n0,1,0,,,,,,,,9000,", ":2: the deck of the cards that bring the most life")]
    [InlineData("tables/Arena/ArenaSettingExcelEntity.csv", "metaV2", "metaV3", ":2: there is no map metaV3")]
    [InlineData("tables/Data/ParamExcelEntity.csv", "FirstDeck_1,2:", "FirstDeck_1,20002:", "BaseCardExcelEntity has no row 20002")]
    [InlineData("tables/Events/Party/MultiFFA_MainExcelEntity.csv", ":5001:", ":50010:", ":2: CardLevelExcelEntity has no rows of 50010")]
    [InlineData("tables/Battle/Ai/AI_UsingDeckExcelEntity.csv", "Starter,-1,", "Starter,1,", "AI_UsingDeckExcelEntity has no rows of Starter in place -1")]
    [InlineData("tables/Battle/Ai/AI_UsingDeckExcelEntity.csv", "Starter,1,", "Starter,0,", ":4: a deck has one card in each place")]
    [InlineData("tables/Battle/Ai/AI_RuleBaseStateExcelEntity.csv", "HandsHasX,1,", "HandsHasX,1000,", "BaseCardExcelEntity has no row 1000")]
    [InlineData("tables/Battle/Engine/BattleStartRuleExcelEntity.csv", "3:4", "3:5", ":3: it needs 10 blessings")]
    [InlineData("tables/Events/FairFight/IntervalPaymentExcelEntity.csv", "2,3,Diamond", "3,4,Diamond", "has no rows of FairFightBlessing from 2")]
    [InlineData("tables/Events/EventScheduleExcelEntity.csv", "Close", "Open", ":2: EventScheduleExcelEntity has no rows of 2, Close")]
    [InlineData("tables/Collection/CharacterModelExcelEntity.csv", "Default,TRUE", "Default,FALSE", "has no rows of 1011, IsDefaultModel True")]
    [InlineData("tables/Campaign/PvESeriesDataExcelEntity.csv", "PassCertainStage-0-3", "PassPreviousStage", ":3: only a stage can be unlocked by")]
    [InlineData("tables/Missions/LoginNDayRewardExcelEntity.csv", "2021Ann,4", "2021Ann,8", ":5: the days are numbered 1, 2, 3 …")]
    [InlineData("texts/Collection/zh/CardNameCategory.csv", "\n21,", "\n20001,", "BaseCardExcelEntity.csv:23: cardName has no text in zh")]
    [InlineData("texts/en/UICommonText.csv", "\nCancel,", "\nQuit2,", "texts: UICommonText/Quit2 has no text in zh")]
    [InlineData("texts/Battle/zh/BattleUIText.csv", "{0}", "{1}", "BattleUIText/None has different placeholders: \"{0}\" in en, \"{1}\" in zh")]
    [InlineData("texts/Collection/en/CardNameCategory.csv", "id,text", "id,words", ":1: a text sheet has the columns id and text")]
    [InlineData("maps/metaV2.map", "2<", "2>", ": the start on (6,0) does not face along the ring")]
    [InlineData("maps/metaV2.map", "2<", ".", ": it has no start for two players")]
    [InlineData("maps/metaV2.map", "b   m   f", "b   m   .", ": slot (1,0) is not part of one closed ring")]
    [InlineData("maps/metaV2.map", "W0", "W9", ":2: w0 belongs to no wonder")]
    [InlineData("maps/metaV2.map", "2<", "2<\nslot: 0 0 Wonder 7", ": slot (0,0) belongs to wonder 7, which is missing")]
    [InlineData("maps/metaV2.map", "2<", "2<\nslot: 0 0 Portal 3 3", ": the portal on (0,0) leads to no slot")]
    [InlineData("maps/metaV2.map", "2<", "2<\nnpc: 1 0 Spring 1", ": Spring can't stand on a board from the start")]
    [InlineData("maps/metaV2.map", "h   .", "ö   .", ":7: ö stands for nothing")]
    [InlineData("maps/BossMilk.map", "draw:", "#", "is drawn from the group \"GainCard\", which is missing or empty")]
    public void AMistakeIsNamedWithFileAndLine(string file, string right, string wrong, string fault)
    {
        Change(file, right, wrong);

        var faults = ContentCheck.Run(copy).Select(found => found.ToString()).ToList();

        Assert.Contains(faults, found => found.Contains(fault[0] == ':' ? file + fault : fault));
    }

    [Theory]
    [InlineData("tables/Events/FairFight/IntervalPaymentExcelEntity.csv", "1,2,Diamond", "1,3,Diamond")]
    [InlineData("tables/Battle/Engine/GameModeExcelEntity.csv", "BattleSetting_UnlimitedTime", "")]
    [InlineData("tables/Shop/ShopSlotContentExcelEntity.csv", "1,0:1:2:3:4:5:6", "0,")]
    public void AnUnusualRowIsNoMistake(string file, string usual, string unusual)
    {
        Change(file, usual, unusual);
        Assert.Empty(ContentCheck.Run(copy));
    }

    [Fact]
    public void SeveralFeaturesAddTextsToOneCategoryButNotTheSameId()
    {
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
        Assert.Contains("ManaExcelEntity.csv: is no table: it is empty", Assert.Single(ContentCheck.Run(copy)).ToString());
    }

    [Fact]
    public void KeptContentThatWasCutShortIsMadeAnew()
    {
        CopyContent();
        var cache = Path.Combine(copy, "cache");
        var maps = ContentCache.Load(new ContentFolder(copy), cache).Maps.Count;
        var kept = Assert.Single(Directory.GetFiles(cache));
        var whole = File.ReadAllBytes(kept);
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
        for (var i = 0; i < 10; i++)
        {
            var other = Path.Combine(cache, $"{i}.bytes");
            File.WriteAllText(other, "");
            File.SetLastWriteTimeUtc(other, DateTime.UtcNow.AddDays(1));
        }
        CopyContent();
        ContentCache.Load(new ContentFolder(copy), cache);

        Assert.Equal(10, Directory.GetFiles(cache).Length);
        Assert.Contains(Directory.GetFiles(cache), static file => new FileInfo(file).Length > 0);
    }

    /// <summary>Whoever draws a board copies these lines.</summary>
    [Fact]
    public void TheLinesInTheMapEditorsReadmeGiveABoardItsIslandAndItsRow()
    {
        CopyContent();
        var readme = File.ReadAllLines(Path.Combine(ContentFolder.Find().Root, "../src/Client/MapEditor/README.md")).Select(static line => line.Trim());
        File.Copy(Path.Combine(copy, "maps/Orchard.map"), Path.Combine(copy, "maps/Square.map"));
        var islands = Path.Combine(copy, "art/sprites/Islands.art");
        var lines = File.ReadAllLines(islands).ToList();
        lines.Insert(lines.FindIndex(static line => line.StartsWith("all ")) + 1, readme.Single(static line => line.StartsWith("Island_Square ")));
        File.WriteAllLines(islands, lines);
        File.AppendAllLines(Path.Combine(copy, "tables/Arena/ArenaSettingExcelEntity.csv"), [readme.Single(static line => line.StartsWith("202,"))]);

        Assert.Empty(ContentCheck.Run(copy));
    }

    private void Change(string file, string from, string to)
    {
        CopyContent();
        var path = Path.Combine(copy, file);
        var text = File.ReadAllText(path);
        var place = text.IndexOf(from, StringComparison.Ordinal);
        Assert.True(place >= 0, $"{file} holds no {from}");
        File.WriteAllText(path, text[..place] + to + text[(place + from.Length)..]);
    }

    private void CopyContent() => ContentCopy.Make(copy);
}
