/*
 * Creates and swaps in relay clients: a new master is only put in place, not connected, while a
 * servant is also connected and logged in to its room.
 */
namespace ZarnGame.Client;

public sealed class MPClientWrapperOrigin : MPClientWrapperBase
{
    public override MorviaRelayClient InitMasterClient(MorviaDeviceType deviceType)
    {
        var previous = GetMasterClient;
        var master = GetMasterClient = MorviaRelayClient.GetRelayClient(deviceType);
        MakeServantEqualToMaster();
        previous?.Disconnect();
        return master;
    }

    public override void InitServantClient(RelayClientConnectData connectData)
    {
        var controller = ConnectionController.Instance;
        var servant = new MorviaRelayClient_Servant(connectData);
        ReplaceServant(servant);
        servant.registerCallback<LoginServantResponse>(response =>
        {
            if (!response.Result.IsGeneralSuccsess()) servant.FailToConnect(GameOPResultCode.Disconnect_DisconnectByServer, $"Room login: {response.Result}");
        });
        servant.Initialize(controller.CreateDisconnectEvent);
        // Initialize may return before the link is encrypted; SendRequest then queues this login
        // until the state reaches Connected.
        servant.SendRequest(new LoginServantRequest(controller.storeLoginData));
    }
}
