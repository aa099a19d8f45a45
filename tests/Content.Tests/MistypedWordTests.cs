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
        var tables = copy.Files("tables", "*.csv").Select(path => Sheet.Read(copy, path, [])!)
            .GroupBy(static sheet => Path.GetFileNameWithoutExtension(sheet.File)).Select(static sheets => FindSlips(sheets.Key, [.. sheets])).ToList();
        HashSet<string> missed = [.. tables.SelectMany(static slips => slips).Select(static slip => slip.Column)];

        // Each run has one slip in each table, so that a fault tells which of them it is about.
        for (var run = 0; tables.Exists(slips => run < slips.Count); run++)
        {
            var slips = tables.FindAll(slips => run < slips.Count).ConvertAll(slips => slips[run]);
            foreach (var slip in slips) Write(slip, slip.Wrong);
            var faults = ContentCheck.Run(copy.Root);
            foreach (var slip in slips) Write(slip, slip.Right);
            missed.ExceptWith(slips.Where(slip => faults.Any(slip.Causes)).Select(static slip => slip.Column));
        }

        var known = Unchecked.Values.SelectMany(static columns => columns).ToHashSet();
        var unexplained = missed.Except(known).ToList();
        Assert.True(
            unexplained.Count == 0,
            "./run check overlooks mistyped words in these columns. Check them in an IContentReferences, or list them here with the reason:\n"
            + string.Join('\n', unexplained));
        var outdated = known.Except(missed).ToList();
        Assert.True(outdated.Count == 0, $"These columns are checked, or gone, and need no reason any more:\n{string.Join('\n', outdated)}");
    }

    /// <summary>The first and the last word of each column. Rows' own ids, colours, and what the columns' types check are left out.</summary>
    private static List<Slip> FindSlips(string table, List<Sheet> sheets)
    {
        var rowType = GameExcelManagerLoader.RowTypes.Single(row => row.Name == table);
        var columns = sheets.SelectMany(static sheet => sheet.Columns).Distinct().Where(column => HoldsWords(rowType, column));
        return [.. columns.SelectMany(column =>
        {
            var cells = (from sheet in sheets
                         let index = sheet.Columns.ToList().IndexOf(column)
                         where index >= 0
                         from row in sheet.Rows
                         where row.Cells[index] is not ("" or ['#', ..])
                         select new Slip(table, column, sheet, row, index)).ToList();
            return cells.Count == 0 ? [] : new[] { cells[0] with { Wrong = FirstWord.Replace(cells[0].Right, $"$0{Mark}{table}", 1) }, cells[^1] };
        })];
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
        var rows = slip.Sheet.Rows.Select(row => row == slip.Row ? [.. row.Cells[..slip.Index], word, .. row.Cells[(slip.Index + 1)..]] : row.Cells);
        File.WriteAllLines(Path.Combine(copy.Root, slip.Sheet.File), rows.Prepend([.. slip.Sheet.Columns])
            .Select(static cells => string.Join(',', cells.Select(static cell => $"\"{cell.Replace("\"", "\"\"")}\""))));
    }

    [GeneratedRegex("[^:;]+")]
    private static partial Regex FirstWord { get; }

    private sealed record Slip(string Table, string Name, Sheet Sheet, SheetRow Row, int Index)
    {
        public string Column => $"{Table}.{Name}";

        public string Right => Row.Cells[Index];

        public string Wrong { get; init; } = Row.Cells[Index] + Mark + Table;

        /// <summary>Whether the fault is about the changed cell, or about a row elsewhere that names the right word.</summary>
        public bool Causes(ContentFault fault) => fault.Message.Contains(" has no row") && !fault.Message.Contains(Mark)
            ? fault.Message.StartsWith(Table + " ", StringComparison.Ordinal)
            : fault.File == Sheet.File && fault.Line == Row.Line;
    }
}
