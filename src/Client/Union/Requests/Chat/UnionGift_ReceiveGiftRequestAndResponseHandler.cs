namespace ZarnGame.Client;

/// <summary>The rewards are the player's at once, whatever becomes of the reveal.</summary>
/// <param name="onReceived">Runs after a success, when its chests have been opened.</param>
public sealed class UnionGift_ReceiveGiftRequestAndResponseHandler(int sharedGiftRecordKey, Action<UnionGift_ReceiveGiftResponse> onReceived)
    : UnionRequestHandler<UnionGift_ReceiveGiftResponse>(null)
{
    protected override PlayerChange Changes => PlayerChange.Union | PlayerChange.Cards | PlayerChange.Items;

    public override void Send() => SendChecked(new UnionGift_ReceiveGiftRequest(sharedGiftRecordKey), new UnionGift_ReceiveGiftGOP(sharedGiftRecordKey));

    protected override void OnSuccess(UnionGift_ReceiveGiftResponse response)
    {
        new ApplyFinalRewardGOP(response.finalRewards).execute(Player);
        foreach (var chest in response.outChests ?? []) (Player.playerChest ??= [])[chest.Key] = chest;
        if (response.outChests is [var first, ..]) connectionController.SendOpenChestRequest(first.Key, () => onReceived(response), storeRewardToMain: false);
        else onReceived(response);
    }
}

/// <summary>For testers: asks for a new gift in the player's union.</summary>
public sealed class Test_GetNewSharedUnionGiftRequestAndResponseHandler() : UnionRequestHandler<GetNewSharedUnionGiftResponse>(null)
{
    public override void Send() => Send(new GetNewSharedUnionGiftRequest());
}
