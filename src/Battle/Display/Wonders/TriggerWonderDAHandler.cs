/*
 * Plays the wonder's sound, if it names one, and fires its view, whose callback finishes the
 * action.
 */
using System.Collections;

namespace ZarnGame.Battle;

/// <summary>A wonder does something to the player who stays at it.</summary>
public class TriggerWonderDAHandler : ClientDAHandlerBase<TriggerWonderDA>
{
    protected override IEnumerator ExecuteDAInternal(TriggerWonderDA action, ClientBattleControllerBase controller)
    {
        yield return null;
        if (action.wonder.GetSoundName() is { Length: > 0 } sound) AudioManager.Instance.PlaySound(sound);
        // Without a view there is no callback, so the action has to be finished here.
        if (controller.getWonder(action.wonder.index) is { } view) view.FireWonder(() => FinishHandler(action));
        else FinishHandler(action);
    }
}
