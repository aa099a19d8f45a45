/*
 * Replaces the characters on the board with newly seated players. Teleport effects appear at the
 * players' slots first, the characters follow after half a second, and one more second passes
 * before the action finishes. Each player must already have a currentSlot.
 */
using System.Collections;
using System.Numerics;
using Engine;

namespace ZarnGame.Client;

/// <summary>The hero teleports to where the last visit ended.</summary>
public class InitPlayerForRewardMapDAHandler_RewardMap : ClientDAHandlerBase_RewardMap<InitPlayerForRewardMapDA>
{
    private const float TeleportTime = 0.5f;
    private const float Rest = 1;

    protected override IEnumerator ExecuteDAInternal(InitPlayerForRewardMapDA action, ClientBattleControllerBase controller)
    {
        // Old characters are removed before new ones are added further down.
        controller.ClearCharacters();
        controller.SeatPlayers();
        controller.RefreshInputs(EUIType.Init);
        var players = controller.runtimeModel.players;
        foreach (var player in players) DisplayerHandler.Instance.SetEffect(TriggerEvent.Teleport, new Vector2(player.currentSlot!.x, player.currentSlot.y));
        yield return Wait.Seconds(TeleportTime);

        foreach (var player in players)
        {
            // A player for whom no character is created is skipped, and the others still enter.
            if (controller.AddCharacter(player) is not { } character) continue;
            character.InitArrowObjects(controller.IsSelf(player.playerIndex), player.playerIndex, players.Count);
            character.EnterBattle(new StartPointData(player.currentSlot!.x, player.currentSlot.y, player.currentDirection));
            character.SetRotation(player.currentDirection);
        }
        yield return Wait.Seconds(Rest);
        FinishHandler(action);
    }
}
