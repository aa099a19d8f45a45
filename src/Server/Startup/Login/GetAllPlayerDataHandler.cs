/*
 * Returns the sender's player data once the load hooks have run.
 */
namespace ZarnGame.Server;

public sealed class GetAllPlayerDataHandler : RequestHandler<GetAllPlayerDataRequest, GetAllPlayerDataResponse>
{
    protected override GameOPResultCode Handle(GetAllPlayerDataRequest request, GetAllPlayerDataResponse response, Account sender)
    {
        // Runs first, so that what the hooks change is in the answer.
        foreach (var hook in Server.All<ILoadHook>()) hook.OnLoading(sender);
        response.retData = Accounts.PlayerDataOf(sender);
        return GameOPResultCode.Success;
    }
}
