namespace ZarnGame.Client;

/// <summary>The connection to a battle room that runs on a server of its own.</summary>
public sealed class MorviaRelayClient_Servant : MorviaRelayClient
{
    public MorviaRelayClient_Servant(RelayClientConnectData target) : base(MorviaDeviceType.None, new UnansweredRequests()) => connectData = target;
}
