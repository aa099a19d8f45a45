using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A blessing: its class with four parameters, chosen before a battle's first turn.</summary>
[ProtoContract]
public class BlessExcelEntity : DataWithID<string>
{
    [ProtoMember(10)] public string blessId { get; init; } = "";
    [ProtoMember(20)] public string blessIcon { get; init; } = "";
    [ProtoMember(30)] public string blessClassName { get; init; } = "";
    [ProtoMember(35)] public int manaAdjust { get; init; }
    [ProtoMember(40)] public string blessParam0 { get; init; } = "";
    [ProtoMember(41)] public string blessParam1 { get; init; } = "";
    [ProtoMember(42)] public string blessParam2 { get; init; } = "";
    [ProtoMember(43)] public string blessParam3 { get; init; } = "";

    /// <summary>
    /// The duels in a hundred that its owner wins against an equal without one, as <c>./run simulate --survey blessings</c> shows. Computer players choose
    /// by it.
    /// </summary>
    [ProtoMember(50)] public int winsInHundred { get; init; }

    public override string ID => blessId;

    public List<string> BlessParams => field ??= [blessParam0, blessParam1, blessParam2, blessParam3];

    public List<int> intBlessParams => field ??= [.. BlessParams.Select(text => int.TryParse(text, out int value) ? value : 0)];

    public List<float> floatBlessParams => field ??= [.. BlessParams.Select(text => float.TryParse(text, out float value) ? value : 0)];

    public string blessDesc => BlessDescription.Of(this);

    public string blessName => Localizer.GetLocalization("CategoryBlessName", blessId);
}

public sealed class BlessExcelManager : ExcelManager<BlessExcelManager, BlessExcelEntity, string>;
