/*
 * Gives the bots the names and ids of random recommended players, before their tokens are brought
 * on.
 */
using System.Collections;

namespace ZarnGame;

/// <summary>The bots visit under the names of recommended players.</summary>
public class InitPlayerDAHandler_Homeland : ClientDAHandlerBase_Homeland<InitPlayerDA>
{
    protected override IEnumerator ExecuteDAInternal(InitPlayerDA action, ClientBattleControllerBase controller)
    {
        var bots = controller.runtimeModel.players;
        // Zip stops at the shorter list, so bots without a visitor keep the account data they had.
        foreach (var (bot, visitor) in bots.Zip(HomelandScreens.Player.GetRandomRecommendPlayer(bots.Count)))
            (bot.info.playerAccountName, bot.info.playerAccountId) = (visitor.tinyData?.playerName ?? "", visitor.playerKey);
        yield return InitPlayerDAHandler_Demo.BringTokensOn(controller);
        FinishHandler(action);
    }
}
