/*
 * Describes one dice skin as a table row, keyed by DiceID, and decides whether a player meets its
 * unlock condition. MeetUnlockCondition picks the rule by unlockDiceConditionType and returns the
 * matching text with the verdict; it does not look at the player's owned dice.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A look of the dice.</summary>
[ProtoContract]
public class CustomDiceExcelEntity : DataWithID<string>
{
    public const string Dice_Name_Localization_Cate = "DiceSkinNameCate";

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

    /// <summary>
    /// Serves as the localization key of the name too, so changing an id also needs a new text
    /// entry.
    /// </summary>
    public override string ID => DiceID;

    public string GetDiceName() => Localizer.GetLocalization(Dice_Name_Localization_Cate, DiceID);

    /// <summary>Whether the player meets the unlock condition, regardless of ownership.</summary>
    /// <param name="text">The condition's description, if there is one.</param>
    public bool MeetUnlockCondition(PlayerData playerData, out string text)
    {
        var format = Localizer.GetLocalization("SkinConditionCategory", unlockDiceConditionType.ToString());
        var shopText = "";
        // Without a constraint row for the shop, the shop counts as open and shopText stays empty.
        var isShopOpen = SystemConstraintExcelManager.Instance.GetDataByID("shop")?.CheckIfPlayerQualified(playerData, out shopText, out _) ?? true;
        (text, bool isMet) = unlockDiceConditionType switch
        {
            EUnlockSkinConditionType.ShopAndElo =>
                (string.Format(format, conditionIntParam), isShopOpen && playerData.playerDBEntity?.HighestELO >= conditionIntParam),
            EUnlockSkinConditionType.Shop => (shopText, isShopOpen),
            EUnlockSkinConditionType.FirstPay => (format, !playerData.haveFirstRechargeGiftMission),
            EUnlockSkinConditionType.Festival => (format, false),
            _ => ("", true),
        };
        return isMet;
    }

    /// <summary>
    /// Sorts ascending; CompareTo avoids the overflow that subtracting the two numbers could cause.
    /// </summary>
    public static int SortByDiceShowSequence(CustomDiceExcelEntity x, CustomDiceExcelEntity y) => x.ShowSequence.CompareTo(y.ShowSequence);
}

/// <summary>
/// Member names form the localization keys in MeetUnlockCondition and their numbers are serialized,
/// so renaming or reordering them breaks texts or stored rows.
/// </summary>
public enum EUnlockSkinConditionType
{
    None,
    ShopAndElo,
    Shop,
    FirstPay,
    Festival,
}
