/*
 * Applies a list of rewards to a PlayerData, one after another. The constructors bring a single
 * reward, a list or a ready FinalRewardData into one field; check accepts it if it has a list, and
 * Apply sends each entry to ApplyOneFinal, which validates it and picks the Add method for its
 * type. Prices take the same path with a negative quantity.
 */
namespace ZarnGame;

/// <summary>
/// Gives a player what they have earned or bought. A negative quantity takes a price. The lists report the records that were created or changed.
/// </summary>
public partial class ApplyFinalRewardGOP : GameOPBase
{
    private readonly FinalRewardData? finalReward;

    /// <summary>The account's own record has changed.</summary>
    public bool hasChangePlayer { get; private set; }

    public ApplyFinalRewardGOP(FinalRewardData? finalReward) => this.finalReward = finalReward;

    public ApplyFinalRewardGOP(SingleFinalRewardData reward) : this([reward]) { }

    /// <summary>
    /// The list is kept, not copied, so changes made to it before the operation runs take effect.
    /// </summary>
    public ApplyFinalRewardGOP(List<SingleFinalRewardData> rewards) : this(new FinalRewardData { rewards = rewards }) { }

    public override GameOPResultCode check(PlayerData playerData) =>
        finalReward?.rewards != null ? GameOPResultCode.Success : GameOPResultCode.InvalidFinalReward;

    /// <summary>Deducts a price; the caller has checked that the player can pay.</summary>
    public static void TakePrice(PlayerData playerData, FinalRewardType type, int price) =>
        new ApplyFinalRewardGOP(new SingleFinalRewardData { rewardType = type, quantity = -price }).execute(playerData);

    /// <summary>
    /// Adds as long so that the sum can't wrap, then clamps it to the range of int: 2147483600 and
    /// 100 give 2147483647. Zero is no limit: 5 and -8 give -3.
    /// </summary>
    private static int SaturatedSum(int held, int quantity) => int.CreateSaturating((long)held + quantity);

    protected override void Apply(PlayerData playerData)
    {
        // Relies on check, which refuses a missing reward or list. An entry that returns false is
        // passed over and the rest are still applied.
        foreach (var reward in finalReward!.rewards) ApplyOneFinal(playerData, reward);
    }

    /// <returns>False for what can't be given to a player.</returns>
    public bool ApplyOneFinal(PlayerData playerData, SingleFinalRewardData reward)
    {
        if (!reward.CheckValid()) return false;
        var id = reward.stringParam;
        var quantity = reward.quantity;
        // Each type that CheckValid accepts has a case here. A type accepted there without a case
        // would return true and give nothing.
        switch (reward.rewardType)
        {
            case FinalRewardType.Money or FinalRewardType.Diamond or FinalRewardType.MissionPoint or FinalRewardType.Soul or FinalRewardType.GachaTicket:
                AddResource(playerData, reward.rewardType, quantity);
                break;
            case FinalRewardType.Experience: AddExperience(playerData, quantity); break;
            case FinalRewardType.SpecificCard: AddCard(playerData, reward.intParam, quantity); break;
            case FinalRewardType.Emoji: AddEmoji(playerData, id); break;
            case FinalRewardType.ProfilePhoto: AddPhoto(playerData, reward.intParam); break;
            case FinalRewardType.PlayerItem: AddItem(playerData, id, quantity); break;
            case FinalRewardType.CharacterSkin: AddCharacterSkin(playerData, id); break;
            case FinalRewardType.DiceSkin: AddDice(playerData, id); break;
            case FinalRewardType.WonderSkin: AddWonderSkin(playerData, id); break;
            case FinalRewardType.Decoration: AddDecoration(playerData, id, quantity); break;
            case FinalRewardType.DecorationPieces: AddDecorationPieces(playerData, id, quantity); break;
            case FinalRewardType.GuildSharedGift: AddSharedGift(playerData, id); break;
            case FinalRewardType.MissionChain: StartMissionChain(playerData, id); break;
            // Only notes the gacha under its id; nothing is drawn at this point.
            case FinalRewardType.Gacha: todoGacha.TryAdd(id, quantity); break;
            case FinalRewardType.Medal: AddMedal(playerData, id, quantity); break;
        }
        return true;
    }
}
