/*
 * Settles a battle with the outcome that the request names; Settle fills in the response, and
 * success keeps the changes.
 */
namespace ZarnGame.Server;

public sealed class Test_BattleHandler : RequestHandler<Test_BattleRequest, Test_BattleResponse>
{
    protected override GameOPResultCode Handle(Test_BattleRequest request, Test_BattleResponse response, Account sender)
    {
        Get<UnplayedBattles>().Settle(sender, request.isWin, response);
        return GameOPResultCode.Success;
    }
}
