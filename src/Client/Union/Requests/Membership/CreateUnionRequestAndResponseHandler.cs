/*
 * Founds a union from the given record. Success makes it the player's union and takes their
 * membership out of it before the panel shows it.
 */
namespace ZarnGame.Client;

public sealed class CreateUnionRequestAndResponseHandler(UnionDBEntity dbEntity) : UnionRequestHandler<CreateUnionResponse>(null)
{
    public override void Send() => Send(new CreateUnionRequest(dbEntity), new CreateUnionGOP(dbEntity));

    protected override void OnSuccess(CreateUnionResponse response)
    {
        connectionController.UpdatePlayerStat();
        Player.playerUnion = response.unionData!;
        // The new union must list the player among its members, or this lookup throws.
        Player.unionMemberData = response.unionData!.unionMembers[Player.playerDBEntity!.PlayerKey];
    }

    protected override void Show(UnionPanel panel) => panel.ShowNewUnion();
}
