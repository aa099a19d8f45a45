using System.Text.RegularExpressions;

/// <summary>A typing mistake in any column that holds words is found, unless it is listed here with the reason.</summary>
public sealed partial class MistypedWordTests : IDisposable
{
    private const string Mark = "Mistyped";

    /// <summary>Columns in which <see cref="ContentCheck"/> finds no mistake, as "Table.column", by the reason.</summary>
    private static readonly Dictionary<string, string[]> Unchecked = new()
    {
        ["Words for people to read"] =
        [
            "ArenaExcelEntity.arenaName", "AI_NameExcelEntity.Name", "AI_PersonalityExcelEntity.personalityName", "AttrNameExtendExcelEntity.prefix",
            "AttrNameExtendExcelEntity.suffix", "BanWordExcelEntity.word", "LanguageExcelEntity.name", "UnionNewsTickerExcelEntity.contentEN",
            "UnionNewsTickerExcelEntity.contentZH", "UnionNewsTickerExcelEntity.contentCN",
        ],
        ["Found by an IClientCheck"] =
        [
            "ArenaSettingExcelEntity.audioName", "CardLevelDecorateExcelEntity.cardBackLight", "CharCardExtendExcelEntity.modelName",
            "CharacterModelExcelEntity.modelName", "CustomDiceExcelEntity.PrefabName", "GachaItemExcelEntity.GachaItemPrefabName",
            "GiftSlotExcelEntity.slotContentPrefab", "HomeLandDecoRarityExcelEntity.rarityParticalPrefab", "MissionExcelEntity.missionAnimPrefab",
            "NPCExcelEntity.npcPrefabName", "ShopSlotContentExcelEntity.slotContentPrefab", "WonderSkinPrefabExcelEntity.prefabName",
            "WonderSkinPrefabExcelEntity.soundName", "WonderSkinPrefabExcelEntity.performanceName1", "WonderSkinPrefabExcelEntity.performanceName2",
        ],
        ["Known to the code only"] = ["CampaignMissionChainExcelEntity.seriesID"],
        ["Shared by several rows, of which the others remain"] =
        [
            "AI_SlotWeightExcelEntity.slotWeightID", "PlayerBuffExcelEntity.BuffGroupID", "SingleBattle_PointExcelEntity.GroupId",
            "SpeicalBuffGroupExcelEntity.groupId",
        ],
        ["Read by nobody"] =
        [
            "CardLevelDecorateExcelEntity.cardFrame", "CardLevelDecorateExcelEntity.cardFrameSmall", "CardLevelDecorateExcelEntity.cardPointFrame",
            "CardLevelDecorateExcelEntity.cardBarFrameBattle", "DonationEventExcelEntity.EventName", "EmojiRelatedExcelEntity.CharacterType",
            "LoginNDayMissionExcelEntity.groupID", "LoginNDayMissionExcelEntity.activityID",
            "MedalExcelEntity.MedalType", "MedalResourceExcelEntity.ResourceName", "PvESeriesDataExcelEntity.charName",
            "TerritoryFightMainExcelEntity.territoryPositionPrefabName", "WonderExcelEntity.textureName", "WonderSkinExcelEntity.prefabName",
        ],
    };

    private readonly ContentFolder copy = new(Directory.CreateTempSubdirectory("content").FullName);

    public void Dispose() => Directory.Delete(copy.Root, recursive: true);

    [Fact]
    public void TheCheckFindsAMistypedWordInEveryColumn()
    {
        ContentCopy.Make(copy.Root);
        // Any other fault would be taken for that of a mistyped word.
        Assert.Empty(ContentCheck.Run(copy.Root));
        var slips = copy.Files("tables", "*.csv").Select(path => Sheet.Read(copy, path, [])!)
            .GroupBy(static sheet => Path.GetFileNameWithoutExtension(sheet.File)).SelectMany(static sheets => FindSlips(sheets.Key, [.. sheets])).ToList();
        var known = Unchecked.Values.SelectMany(static columns => columns).ToHashSet();
        HashSet<string> unconfirmed = [.. known, .. slips.Select(static slip => slip.Column)];

        // Each run has one slip in each table, so that a fault tells which of them it is about.
        for (var left = slips.ToList(); left.Count > 0;)
        {
            List<Slip> run = [.. left.DistinctBy(static slip => slip.Table)];
            Try(run);
            left.RemoveAll(slip => !unconfirmed.Contains(slip.Column) || run.Contains(slip));
        }
        // A name that is mistyped in both tables at once may cause no fault, so the rest is tried one by one.
        foreach (var slip in slips)
            if (unconfirmed.Contains(slip.Column)) Try([slip]);

        var unexplained = unconfirmed.Except(known).ToList();
        Assert.True(
            unexplained.Count == 0,
            "./run check overlooks mistyped words in these columns. Check them in an IContentReferences, or list them here with the reason:\n"
            + string.Join('\n', unexplained));
        Assert.True(unconfirmed.Count == 0, $"These columns are checked, or gone, and need no reason any more:\n{string.Join('\n', unconfirmed)}");

        // Some columns are checked in a part of their rows. One word that confirms the list is enough, wherever it stands.
        void Try(List<Slip> run)
        {
            foreach (var slip in run) Write(slip, slip.Wrong);
            var faults = ContentCheck.Run(copy.Root);
            foreach (var slip in run) Write(slip, slip.Right);
            unconfirmed.ExceptWith(run.Where(slip => faults.Any(slip.Causes) != known.Contains(slip.Column)).Select(static slip => slip.Column));
        }
    }

    /// <summary>Otherwise it would pass for card 0, a placeholder that nobody can play.</summary>
    [Theory]
    [InlineData("Battle/Ai/AI_UsingDeckExcelEntity", "CardID")]
    [InlineData("Battle/Ai/AI_ComboListExcelEntity", "Combo")]
    [InlineData("Collection/CharCardLevelExcelEntity", "ActiveSkillID")]
    [InlineData("Leaderboards/GeneralLeaderBoardExcelEntity", "param1")]
    public void TheCheckFindsAnEmptyCellForACard(string table, string column)
    {
        ContentCopy.Make(copy.Root);
        var sheet = Sheet.Read(copy, Path.Combine(copy.Root, "tables", table + ".csv"), [])!;
        var index = sheet.Columns.ToList().IndexOf(column);
        var filled = sheet.Rows.Where(row => row.Cells[index] != "").ToList();
        foreach (var row in filled) row.Cells[index] = "";
        Write(sheet);

        var faulty = ContentCheck.Run(copy.Root).Where(fault => fault.File == sheet.File).Select(static fault => fault.Line);
        Assert.Empty(filled.Select(static row => row.Line).Except(faulty));
    }

    /// <summary>A slip in each different word of each column. Rows' own ids, colours, and what the columns' types check are left out.</summary>
    private static List<Slip> FindSlips(string table, List<Sheet> sheets)
    {
        var rowType = GameExcelManagerLoader.RowTypes.Single(row => row.Name == table);
        var columns = sheets.SelectMany(static sheet => sheet.Columns).Distinct().Where(column => HoldsWords(rowType, column));
        return [.. columns.SelectMany(column =>
            (from sheet in sheets
             let index = sheet.Columns.ToList().IndexOf(column)
             where index >= 0
             from row in sheet.Rows
             where row.Cells[index] is not ['#', ..]
             from word in Word.Matches(row.Cells[index])
             let end = word.Index + word.Length
             select (Word: word.Value, Slip: new Slip(table, column, sheet, row, index, row.Cells[index], row.Cells[index].Insert(end, Mark + table))))
            .DistinctBy(static place => place.Word).Select(static place => place.Slip))];
    }

    private static bool HoldsWords(Type rowType, string column)
    {
        var row = Activator.CreateInstance(rowType)!;
        try
        {
            new RowColumns(rowType).Set(row, column, Mark);
        }
        catch (FormatException)
        {
            return false;
        }
        return $"{rowType.GetProperty("ID")!.GetValue(row)}" != Mark;
    }

    private void Write(Slip slip, string word)
    {
        slip.Row.Cells[slip.Index] = word;
        Write(slip.Sheet);
    }

    private void Write(Sheet sheet) => File.WriteAllLines(
        Path.Combine(copy.Root, sheet.File),
        sheet.Rows.Select(static row => row.Cells).Prepend([.. sheet.Columns])
            .Select(static cells => string.Join(',', cells.Select(static cell => $"\"{cell.Replace("\"", "\"\"")}\""))));

    [GeneratedRegex("[^:;]+")]
    private static partial Regex Word { get; }

    private sealed record Slip(string Table, string Name, Sheet Sheet, SheetRow Row, int Index, string Right, string Wrong)
    {
        public string Column => $"{Table}.{Name}";

        /// <summary>Whether the fault is about the changed cell, or about a row elsewhere that names the right word.</summary>
        public bool Causes(ContentFault fault) => fault.Message.Contains(" has no row") && !fault.Message.Contains(Mark)
            ? fault.Message.StartsWith(Table + " ", StringComparison.Ordinal)
            : fault.File == Sheet.File && fault.Line == Row.Line;
    }
}
