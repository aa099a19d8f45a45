/*
 * Describes a computer player and links it to other tables. The id and the chosen card usage limit
 * lead through ClassRow to a row of AI_ClassExcelManager, which names the decision maker class and
 * its parameter. The manager at the end finds players by personalityID and filters those that form
 * the ladder.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A computer player: how it plays, with which deck, and which ratings it meets.</summary>
[ProtoContract]
public class AI_PersonalityExcelEntity : DataWithID<string>
{
    [ProtoMember(201)] public string personalityID { get; init; } = "";
    [ProtoMember(202)] public string personalityName { get; init; } = "";
    [ProtoMember(203)] public int AggresiveRatio { get; init; }
    [ProtoMember(204)] public int DefensiveRatio { get; init; }
    [ProtoMember(205)] public string slotWeightID { get; init; } = "";
    [ProtoMember(206)] public string usingDeckID { get; init; } = "";
    [ProtoMember(207)] public bool NeedShuffleDeck { get; init; }
    [ProtoMember(208)] public int MinMeetELO { get; init; }
    /// <summary>
    /// Has a setter, unlike the other columns, so the upper bound can change after the row is
    /// built.
    /// </summary>
    [ProtoMember(209)] public int MaxMeetELO { get; set; }
    [ProtoMember(210)] public int AI_ELO { get; init; }
    [ProtoMember(211)] public int NormalCardLv { get; init; }
    [ProtoMember(212)] public int RareCardLv { get; init; }
    [ProtoMember(213)] public int EpicCardLv { get; init; }
    [ProtoMember(214)] public int LegendCardLv { get; init; }
    [ProtoMember(215)] public int CharCardLv { get; init; }
    [ProtoMember(216)] public int AccountLv { get; init; }
    [ProtoMember(217)] public float CardLvOffset { get; init; }
    [ProtoMember(218)] public EWonderType PreferWonderType { get; init; }
    [ProtoMember(219)] public EAIUsingCardType AIUsingCardType { get; init; }
    [ProtoMember(220)] public int manaPreservedPerTurn { get; init; }
    [ProtoMember(221)] public float lifeRatio { get; init; }
    [ProtoMember(222)] public int forceLife { get; init; }
    [ProtoMember(223)] public float treatManaRatio { get; init; }
    [ProtoMember(224)] public EAIDeckStrengh deckStrength { get; init; }
    [ProtoMember(225)] public string classExcelID { get; init; } = "";
    [ProtoMember(226)] public float cardGrowthLvRatio { get; init; }
    [ProtoMember(227)] public float charCardGrowthLvRatio { get; init; }
    [ProtoMember(228)] public bool isAIFixELO { get; init; }
    [ProtoMember(229)] public float aiUseCardInterval { get; init; }
    [ProtoMember(230)] public bool isOpen { get; init; }

    public override string ID => personalityID;

    /// <summary>Which cards of a deck get one level more: a share of the positions, drawn anew each time.</summary>
    public List<int> GetOffsetCardIndex(int count)
    {
        // Halves go to the even number: a share of 0.5 raises 2 of 5 cards (2.5) but 4 of 7 (3.5).
        // The results are positions from 0 to count - 1, not card ids.
        var raised = (int)MathF.Round(CardLvOffset * count, MidpointRounding.ToEven);
        return RandomGenerator.GetRandomNElementsFromList([.. Enumerable.Range(0, count)], raised, forceToN: true);
    }

    /// <summary>
    /// Empty if no class row matches the limit.
    /// </summary>
    public string ClassStringParam(EAICardUsageLimit limit) => ClassRow(limit)?.stringParam ?? "";

    /// <summary>
    /// The default applies only if there is no row; a row with an empty className returns that
    /// empty text.
    /// </summary>
    public string DecisionMakerClassName(EAICardUsageLimit limit) =>
        ClassRow(limit)?.className ?? AI_ClassExcelManager.DefaultClassName;

    /// <summary>
    /// Looked up on each call, so AI_ClassExcelManager must have its rows by then.
    /// </summary>
    private AI_ClassExcelEntity? ClassRow(EAICardUsageLimit limit) => AI_ClassExcelManager.Instance.GetAIClassExcel(classExcelID, limit);
}

/// <summary>
/// GetLadder doesn't sort: its rising order is the order in which GetList returns the rows. It
/// drops a row only if it is both closed and of fixed rating; an open one with a fixed rating
/// stays.
/// </summary>
public sealed class AI_PersonalityExcelManager : ExcelManager<AI_PersonalityExcelManager, AI_PersonalityExcelEntity, string>
{
    /// <summary>In rising order of rating. Closed rows with a fixed rating, such as the bosses of events, are no part of it.</summary>
    public List<AI_PersonalityExcelEntity> GetLadder() => GetList().FindAll(static row => row.isOpen || !row.isAIFixELO);
}
