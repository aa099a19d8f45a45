/*
 * Sends the kind of revert, and changes the local player only once the server has answered.
 */
namespace ZarnGame.Client;

/// <summary>For testers: takes away the cards and chests.</summary>
public sealed class Test_RevertToStartRequestAndResponseHandler(int revertType, Action<Test_RevertToStartResponse>? callback = null)
    : TemplateRequestAndResponseHandler<Test_RevertToStartResponse>(callback)
{
    private const int WithStartingCards = 1;

    public override void Send() => Send(new Test_RevertToStartRequest(revertType));

    protected override void OnSuccess(Test_RevertToStartResponse response)
    {
        Player.playerCard?.Clear();
        Player.playerChest?.Clear();
        // Must follow the clearing, which would otherwise remove the starting cards again. The
        // type in the answer decides, not the one that was sent.
        if (response.revertType == WithStartingCards) new NewPlayerDataGOP_Standard().execute(Player);
        connectionController.UpdatePlayerStat();
        ClientDataController.Instance.NotifyChanged(PlayerChange.All);
    }
}
