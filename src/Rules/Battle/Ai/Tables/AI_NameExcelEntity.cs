/*
 * Holds the rows from which names for computer players are made, with the kind of name and the
 * language of each, and the manager that gives access to them by id.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A name, or part of one, for computer players.</summary>
[ProtoContract]
public class AI_NameExcelEntity : DataWithID<int>
{
    [ProtoMember(201)] public int id { get; init; }
    [ProtoMember(202)] public string Name { get; init; } = "";
    [ProtoMember(203)] public EAINameGenerateType NameType { get; init; }
    [ProtoMember(204)] public bool isEnable { get; init; }
    [ProtoMember(205)] public bool addToRandom { get; init; }
    [ProtoMember(206)] public string belongLanguage { get; init; } = "";

    public override int ID => id;
}

public sealed class AI_NameExcelManager : ExcelManager<AI_NameExcelManager, AI_NameExcelEntity, int>;

public enum EAINameGenerateType
{
    /// <summary>
    /// Rows store these values as numbers, so new ones belong at the end.
    /// </summary>
    SingleLongName,
    ShortWithNumberName,
    TwoCombineName,
    PrefixName,
    SuffixName,
}
