using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>Words and icon of a reach, an area or a target kind.</summary>
[ProtoContract]
public class CardRuleExcelEntity : DataWithID<string>
{
    [ProtoMember(201)] public string group { get; init; } = "";
    [ProtoMember(202)] public string id { get; init; } = "";
    [ProtoMember(203)] public string ruleType { get; init; } = "";
    [ProtoMember(204)] public string pic { get; init; } = "";
    [ProtoMember(205)] public bool hideInBattle { get; init; }
    [ProtoMember(206)] public bool hideRangeText { get; init; }

    public override string ID => $"{group}_{id}";

    public string GetRuleMetaString() => Localizer.GetLocalization(TextCategory, ruleType);

    public string GetDisplayString() => Localizer.GetLocalization(TextCategory, id);

    /// <param name="isAreaRect">Whether the range is shown as the size of a square.</param>
    public string GetDisplayString(int param, bool isAreaRect)
    {
        var side = 2 * param + 1;
        return GetDisplayString().Replace("{0}", isAreaRect ? $"{side}x{side}" : param.ToString());
    }

    private const string TextCategory = "CardRuleCategory";
}
