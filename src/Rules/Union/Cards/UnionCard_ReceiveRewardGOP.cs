/*
 * Lets a player take the cards gathered by their own request. The check settles membership first,
 * then the request's key and owner, then whether it is still unpaid and ready; Apply collects the
 * reward, hands it to ApplyFinalRewardGOP and keeps it in rewardFromRecieve for the caller.
 */
namespace ZarnGame;

/// <summary>Collects the copies of the player's request, once it is full or its time is over.</summary>
public sealed class UnionCard_ReceiveRewardGOP(int askingKey) : UnionCard_BaseGOP
{
    public SingleFinalRewardData? rewardFromRecieve { get; private set; }

    public override GameOPResultCode check(PlayerData playerData)
    {
        if (base.check(playerData) is var membership and not GameOPResultCode.Success) return membership;
        // A missing request and one with another key share the same result code.
        if (playerData.unionAskingCard is not { } request || request.Key != askingKey) return GameOPResultCode.UnionCard_ReceiveReward_NoRecord;
        if (request.AskingPlayerKey != KeyOf(playerData)) return GameOPResultCode.UnionCard_ReceiveReward_NotMyRecord;
        if (request.isAlreadyRecieve) return GameOPResultCode.UnionCard_ReceiveReward_AlreadyReceive;
        return request.IsFull || request.CanBeTimeRecieve() ? GameOPResultCode.Success : GameOPResultCode.UnionCard_ReceiveReward_NotExpireYet;
    }

    protected override void Apply(PlayerData playerData)
    {
        // Needs a request to be present, as check demands; a null here would throw.
        rewardFromRecieve = playerData.unionAskingCard!.Collect();
        new ApplyFinalRewardGOP(rewardFromRecieve).execute(playerData);
    }
}
