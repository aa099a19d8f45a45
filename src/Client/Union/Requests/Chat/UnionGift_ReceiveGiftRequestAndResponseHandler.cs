namespace ZarnGame.Client;

/// <param name="onReceived">Runs after a success, when its chests have been opened.</param>
public sealed class UnionGift_ReceiveGiftRequestAndResponseHandler(int sharedGiftRecordKey, Action<UnionGift_ReceiveGiftResponse> onReceived)
    : UnionRequestHandler<UnionGift_ReceiveGiftResponse>(null)
{
    public override bool BlocksInput => true;

    protected override PlayerChange Changes => PlayerChange.Union | PlayerChange.Cards | PlayerChange.Items;

    public override void Send() => SendChecked(new UnionGift_ReceiveGiftRequest(sharedGiftRecordKey), new UnionGift_ReceiveGiftGOP(sharedGiftRecordKey));

    protected override void OnSuccess(UnionGift_ReceiveGiftResponse response)
    {
        ReceivedRewards.Apply(response.finalRewards, response.outChests);
        ReceivedRewards.OpenChests(response.outChests, () => onReceived(response));
    }
}

/// <summary>For testers: asks for a new gift in the player's union.</summary>
public sealed class Test_GetNewSharedUnionGiftRequestAndResponseHandler() : UnionRequestHandler<GetNewSharedUnionGiftResponse>(null)
{
    public override void Send() => Send(new GetNewSharedUnionGiftRequest());
}
