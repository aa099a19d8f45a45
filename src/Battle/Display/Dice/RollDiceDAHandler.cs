/*
 * Plays a throw: it clears what belongs to the turn's input, creates one die per thrown value,
 * waits until all have landed, and destroys them after a short rest. Show does this without
 * finishing an action, and ExecuteDAInternal adds that. LetCameraGo is shared with the demo
 * handler.
 */
using System.Collections;
using Engine;

namespace ZarnGame.Battle;

/// <summary>The dice fly over the board and land on what was thrown.</summary>
public class RollDiceDAHandler : ClientDAHandlerBase<RollDiceDA>
{
    private const float DICE_ANIM_TIME = 1;
    private const float LeastTime = 0.2f;
    private const float Rest = 0.8f;

    protected override IEnumerator ExecuteDAInternal(RollDiceDA action, ClientBattleControllerBase controller)
    {
        yield return Show(action, controller);
        FinishHandler(action);
    }

    public static IEnumerator Show(RollDiceDA action, ClientBattleControllerBase controller)
    {
        DisplayerHandler.Instance.PlayedCardId = null;
        LetCameraGo(controller);
        HandUsability.Hide();
        controller.RefreshTurnTime(-1);
        yield return null;
        // An empty list and one that adds up to 0 show no dice; the refreshes below still happen.
        if (controller.ShouldShowUI && action.diceList.Sum() > 0)
        {
            var dice = Throw(action, controller);
            // IsRolling is first asked after this pause, so a die that is slow to start isn't
            // taken for one that has landed.
            yield return Wait.Seconds(LeastTime);
            yield return Wait.While(() => dice.Exists(static die => die.IsRolling));
            yield return new BattleUseWaitForSec(Rest);
            foreach (var die in dice) EngineObject.Destroy(die.Object);
        }
        // A value that a card had fixed is used up.
        controller.RefreshInputs(EUIType.Dice | EUIType.Info);
        if (controller.GetCharacter(action.playerIndex) is { diceStep: { } badge } character && badge != null) badge.Refresh(character.playerBaseData);
    }

    /// <summary>A player who looks around sees the throw all the same.</summary>
    public static void LetCameraGo(ClientBattleControllerBase controller)
    {
        if (controller.battleCamera.GetComponent<FatFingerCamera>() is { isFatFingerWorking: true } camera) camera.ResetCamera();
    }

    /// <summary>
    /// Returns the dice in the order of diceList, already rolling towards their values. They hang
    /// under the controller's container, and the caller has to destroy them.
    /// </summary>
    private static List<DiceInGame> Throw(RollDiceDA action, ClientBattleControllerBase controller)
    {
        var skin = CustomDiceExcelManager.Instance.GetDataWithoutException(controller.battleSetting.playerInfoList[action.playerIndex].bringDiceID);
        var template = StaticDataGetter.LoadDicePrefab(skin.PrefabName);
        List<DiceInGame> dice = [];
        foreach (var (index, value) in action.diceList.Index())
        {
            var die = SceneObject.Instantiate(template, controller.container.Transform).GetComponent<DiceInGame>()!;
            // The roll time shrinks with the battle's speed: at a speed of 2, the 1 second becomes
            // 0.5.
            die.Init(value, DICE_ANIM_TIME / ClientBattleControllerBase.BattleAnimSpeed, skin);
            // The first die's camera sees them all.
            if (index > 0)
            {
                die.MoveDice(index, action.diceList.Count);
                die.CloseCamera();
            }
            dice.Add(die);
        }
        return dice;
    }
}
