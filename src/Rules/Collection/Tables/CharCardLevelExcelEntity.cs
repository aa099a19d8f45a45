/*
 * Describes one level of one character as a table row, keyed by both numbers together, and offers
 * its main numbers and their names as lists.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>The numbers and skills of a character at one of its levels.</summary>
[ProtoContract]
public class CharCardLevelExcelEntity : DataWithID<string>
{
    [ProtoMember(10)] public int charCardId { get; init; }
    [ProtoMember(20)] public int cardLevel { get; init; }
    [ProtoMember(30)] public float Life { get; init; }
    [ProtoMember(40)] public float AttackIncRatio { get; init; }
    [ProtoMember(50)] public int ActiveSkillID { get; init; }
    [ProtoMember(60)] public int ActiveSkillLv { get; init; }
    [ProtoMember(70)] public int PassiveSkillID { get; init; }
    [ProtoMember(80)] public int PassiveSkillLv { get; init; }
    [ProtoMember(90)] public int WonderPowerLevel { get; init; }
    [ProtoMember(100)] public string rewardContentID { get; init; } = "";

    /// <summary>
    /// Character 12 at level 3 has the ID "12_3".
    /// </summary>
    public override string ID => $"{charCardId}_{cardLevel}";

    /// <summary>
    /// Built on the first read and then kept, so all readers of this row share one list.
    /// </summary>
    public List<float> paramList => field ??= [Life, AttackIncRatio];

    public List<string> paramNameListNoLocalization => field ??= ["Life"];

    /// <summary>
    /// Built anew at each read, because the names follow the current language; the order matches
    /// paramList.
    /// </summary>
    public List<string> paramNameList => [ParamName("Life"), ParamName("AttackIncRatio")];

    private static string ParamName(string id) => Localizer.GetLocalization("AttrNameCategory", id) is { Length: > 0 } name ? name : id;
}
