namespace MatchMaking;

/// <summary>Makes up player names from the name table of one language.</summary>
public class AINameGenerator
{
    private const int Numbers = 1000;

    public static AINameGenerator Instance => GameContext.Current.Get<AINameGenerator>();

    public int totalCount;

    /// <summary>How many rows of each type take part in the draw.</summary>
    public readonly SortedDictionary<EAINameGenerateType, int> AINameCounts = [];

    /// <summary>All enabled rows of the language, also those that only serve as second parts.</summary>
    public readonly OrderedDictionary<EAINameGenerateType, List<AI_NameExcelEntity>> AINameTables = [];

    private string? language;

    /// <summary>Reads the name table again only if the language has changed.</summary>
    public void Init(string language)
    {
        if (language == this.language) return;
        this.language = language;
        AINameCounts.Clear();
        AINameTables.Clear();
        foreach (var row in AI_NameExcelManager.Instance.GetList().Where(row => row.isEnable && row.belongLanguage == language))
        {
            if (row.addToRandom) AINameCounts[row.NameType] = AINameCounts.GetValueOrDefault(row.NameType) + 1;
            if (!AINameTables.TryGetValue(row.NameType, out var rows)) AINameTables[row.NameType] = rows = [];
            rows.Add(row);
        }
        totalCount = AINameCounts.Values.Sum();
    }

    public string GetRandomName()
    {
        if (language is null) throw new InvalidOperationException("AINameGenerator is not Init");
        var (type, index) = DrawRow();
        if (AINameTables.GetValueOrDefault(type)?.ElementAtOrDefault(index)?.Name is not { } name)
            return AINameTables.Values.FirstOrDefault()?[0].Name ?? "NoName";
        return type switch
        {
            EAINameGenerateType.SingleLongName => name,
            EAINameGenerateType.ShortWithNumberName => $"{name}{RandomGenerator.nextInt(0, Numbers)}",
            EAINameGenerateType.TwoCombineName => name + AnyOf(type),
            EAINameGenerateType.PrefixName => name + AnyOf(EAINameGenerateType.SuffixName),
            EAINameGenerateType.SuffixName => AnyOf(EAINameGenerateType.PrefixName) + name,
            _ => "",
        };
    }

    /// <summary>Draws again if a name is taken, but not for ever.</summary>
    public string GetRandomName(Func<string, bool> isTaken)
    {
        const int Attempts = 20;
        var name = GetRandomName();
        for (var attempt = 0; attempt < Attempts && isTaken(name); attempt++) name = GetRandomName();
        return name;
    }

    private (EAINameGenerateType Type, int Index) DrawRow()
    {
        var draw = RandomGenerator.nextInt(0, totalCount);
        foreach (var (type, count) in AINameCounts)
        {
            if (draw < count) return (type, draw);
            draw -= count;
        }
        return (EAINameGenerateType.SingleLongName, 0);
    }

    private string AnyOf(EAINameGenerateType type) => RandomGenerator.GetRandomOneElementFromList(AINameTables.GetValueOrDefault(type))?.Name ?? "";
}
