/*
 * Clears the old tokens, gives the players the names and ids of random recommended players, then
 * sets the tokens down one by one and seats the players last. The names must be written first,
 * because tokens and seats are both filled from the player.
 */
using System.Collections;
using Engine;

namespace ZarnGame.Battle;

/// <summary>The tokens come on to their start slots one after the other, under the names of recommended players.</summary>
public class InitPlayerDAHandler_Demo : ClientDAHandlerBase_Demo<InitPlayerDA>
{
    private const float PauseBefore = 0.1f;
    private const float PauseBetween = 0.3f;

    protected override IEnumerator ExecuteDAInternal(InitPlayerDA action, ClientBattleControllerBase controller)
    {
        controller.ClearCharacters();
        yield return Wait.Seconds(PauseBefore);
        var players = controller.runtimeModel.players;
        // Zip stops at the shorter list: with 4 players and 3 guests the fourth keeps their own
        // name and id.
        foreach (var (player, guest) in players.Zip(ClientDataController.Instance.fromServerData.playerData.GetRandomRecommendPlayer(players.Count)))
        {
            player.info.playerAccountName = guest.tinyData?.playerName ?? "";
            player.info.playerAccountId = guest.playerKey;
        }

        foreach (var player in players)
        {
            if (controller.AddCharacter(player) is { } character)
            {
                // A player who gets a token must already have a slot, or this throws.
                character.SetToZarnGamePosition(player.currentSlot!.x, player.currentSlot.y);
                character.Attack(null, null);
                DisplayerHandler.Instance.InitAllDisplay(character, controller);
            }
            yield return Wait.Seconds(PauseBetween);
        }
        controller.SeatPlayers();
        yield return null;
        FinishHandler(action);
    }
}
