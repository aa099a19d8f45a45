using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A look of the dice.</summary>
[ProtoContract]
public class CustomDiceExcelEntity : DataWithID<string>
{
    [ProtoMember(10)] public string DiceID { get; init; } = "";
    [ProtoMember(20)] public string PrefabName { get; init; } = "";
    [ProtoMember(30)] public bool IsDefaultDice { get; init; }
    [ProtoMember(40)] public bool Enable { get; init; }
    [ProtoMember(45)] public bool ShowIfNotHave { get; init; }
    [ProtoMember(50)] public bool Buyable { get; init; }
    [ProtoMember(60)] public bool Rewardable { get; init; }
    [ProtoMember(70)] public string DiceIconImage { get; init; } = "";
    [ProtoMember(80)] public int ShowSequence { get; init; }
    [ProtoMember(90)] public EUnlockSkinConditionType unlockDiceConditionType { get; init; }
    [ProtoMember(100)] public int conditionIntParam { get; init; }
    [ProtoMember(105)] public string conditionStrParam { get; init; } = "";
    [ProtoMember(110)] public EUnlockSkinPlaceType unlockPlace { get; init; }
    [ProtoMember(120)] public string shopExcelGroupID { get; init; } = "";

    public override string ID => DiceID;

    public string GetDiceName() => Localizer.GetLocalization("DiceSkinNameCate", DiceID);
}

public enum EUnlockSkinConditionType
{
    None,
    ShopAndElo,
    Shop,
    FirstPay,
    Festival,
}
