/*
 * Shows a change of life through LifeChange: the number and reaction over the token, then coins
 * for a hit. In battle it also updates the life bar, tells the player's input and finishes after
 * the sub-actions; a preview touches none of these and leaves real displays alone.
 */
using System.Collections;
using Engine;

namespace ZarnGame.Battle;

/// <summary>Somebody loses life or gets some back.</summary>
public class ReceiveDamageDAHandler : ClientDAHandlerBase<ReceiveDamageDA>
{
    protected override IEnumerator ExecuteDAInternal(ReceiveDamageDA action, ClientBattleControllerBase controller)
    {
        var character = controller.FindCharacter(action.playerIndex, this);
        var player = character.playerBaseData;
        yield return null;
        // Set when the damage was dealt.
        var damage = action.finalDamage!;
        if (action.shouldShowAnimation) LifeChange.Show(action.playerIndex, character, damage);
        controller.RefreshInputs(EUIType.Info);
        DisplayerHandler.Instance.SetPlayerHPBar(player);
        // No callback is passed, so the battle doesn't wait for the coins.
        LifeChange.ShowHit(player, damage);
        // The slow motion of a death is over.
        if (action.isDeath) Clock.TimeScale = controller.PlaybackSpeed;
        controller.playerInputs.GetValueOrDefault(action.playerIndex)?.OnReceiveDamage(player, action);
        ExecuteAllSubDA(() => FinishHandler(action));
    }

    protected override async Task<Task> ExecuteSimulationDAInternalAsync(CancellationToken ct, ReceiveDamageDA cmd, ClientBattleControllerBase controller)
    {
        if (ct.IsCancellationRequested) return Task.CompletedTask;
        var character = controller.FindCharacter(cmd.playerIndex, this);
        // A preview can run before finalDamage is set and then shows the damage as it was first
        // given.
        var damage = cmd.finalDamage ?? cmd.damage;
        if (cmd.shouldShowAnimation) LifeChange.Show(LifeChange.Preview, character, damage);
        await ExecuteAllSubDAAsync(ct);
        // The coins start after the sub-actions have been awaited, and their onFinish reports the
        // end to PreviewEffect.
        return await PreviewEffect.Show(onFinish => LifeChange.ShowHit(character.playerBaseData, damage, onFinish), ct);
    }
}
