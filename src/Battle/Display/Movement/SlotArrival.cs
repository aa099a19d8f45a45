using System.Collections;
using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>A token comes to rest on a slot, and the slot lights up when it does something.</summary>
public class SlotArrival(ClientBattleControllerBase controller, int playerIndex, MapSlotCoordinate at)
{
    private const float Pause = 0.4f;

    private readonly BattleCharacter character = controller.FindCharacter(playerIndex);

    /// <summary><c>null</c> if the slot has no effect that lights up.</summary>
    private MapSlotEffectBase? ShiningEffect =>
        controller.GetDisplaySlot(at.x, at.y) is { SlotData.SlotEffect: { } effect } && effect.IsShowLightEffectOnStay(controller.runtimeModel) ? effect : null;

    public IEnumerator Rest()
    {
        StopWalking();
        yield return new BattleUseWaitForSec(Pause);
        if (controller.IS_TUTORIAL_BATTLE) IScreenSurroundings.Current.RecheckLessons();
    }

    /// <summary>Like <see cref="Rest"/>, for a preview.</summary>
    public async Task RestAsync(CancellationToken cancel)
    {
        StopWalking();
        await Delay.Seconds(Pause, cancel);
    }

    /// <summary>Shows the light, with the picture of what the slot does. Without one it is over at once.</summary>
    public void LightUp(Action onFinish)
    {
        var effect = ShiningEffect;
        var picture = effect == null || controller.IsOnlyWatched() ? null : BattleStaySlot.Show(effect, character);
        if (effect == null || DisplayerHandler.Instance.SetEffect("SlotLightPs", new Vector2(at.x, at.y), null, Finish) == null) Finish();

        void Finish()
        {
            if (picture != null) EngineObject.Destroy(picture.Object);
            onFinish();
        }
    }

    private void StopWalking()
    {
        character.SetDirectSpeed(0);
        if (character.diceStep is { } steps) steps.Refresh(character.playerBaseData);
    }
}
