/*
 * Holds the conditions and display settings of a feature. The row combines thresholds with a list
 * of the ones to check, and the other part of the class evaluates them against a player.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>What a player needs before a feature opens.</summary>
[ProtoContract]
public partial class SystemConstraintExcelEntity : DataWithID<string>
{
    [ProtoMember(201)] public string id { get; init; } = "";
    [ProtoMember(202)] public bool systemAvalible { get; init; }
    [ProtoMember(203)] public ESystemConstraint_DisableMethod disableMethod { get; init; }
    [ProtoMember(204)] public bool unlockAnimation { get; init; }
    /// <summary>
    /// Holds property names of this class, spelled exactly. A threshold such as levelConstraintMin
    /// has no effect on CheckIfPlayerQualified unless its name is listed.
    /// </summary>
    [ProtoMember(205)] public List<string> checkAttributes { get; init; } = [];
    [ProtoMember(206)] public int levelConstraintMin { get; init; }
    [ProtoMember(207)] public int levelConstraintMax { get; init; }
    [ProtoMember(208)] public int highestELOConstraint { get; init; }
    [ProtoMember(209)] public int totalGamePlayRequire { get; init; }
    [ProtoMember(210)] public int totalGameWinRequire { get; init; }
    [ProtoMember(211)] public bool showInTutorialMode { get; init; }
    [ProtoMember(212)] public bool displayGuideTutorial { get; init; }
    [ProtoMember(213)] public bool displayTutorial { get; init; }
    /// <summary>
    /// The localization category of the refusal texts; the name of the failed requirement is the
    /// key in it.
    /// </summary>
    [ProtoMember(214)] public string textCategory { get; init; } = "";

    public override string ID => id;
}

public enum ESystemConstraint_DisableMethod
{
    None,
    Inactive,
    Normal,
}
