using System.Collections;

namespace ZarnGame.Battle;

/// <summary>Ingredients that a player gets fly to their store.</summary>
public class ModifyPlayerIngredientDAHandler : ClientDAHandlerBase<ModifyPlayerIngredientDA>
{
    private const float ValueTime = 1.5f;

    protected override IEnumerator ExecuteDAInternal(ModifyPlayerIngredientDA action, ClientBattleControllerBase controller)
    {
        var displays = DisplayerHandler.Instance;
        if (action.realChangeOffset != 0 && controller.ShouldShowUI && controller.GetCharacter(action.playerIndex) is { } character)
        {
            // Nothing flies without a store to fly to; then the number's end is the end.
            displays.ShowValue(action.playerIndex, action.realChangeOffset, ValueTime, character.headPos.Position, EWordType.Ingredient,
                Finish, Reach, StaticDataGetter.FindIngredientIcon(action.ingredient));
        }
        else Finish();
        yield break;

        void Reach()
        {
            if (displays.shopUIScrpit != null) displays.shopUIScrpit.PlayGetAnim();
            Finish();
        }

        void Finish()
        {
            controller.RefreshInputs(EUIType.Info);
            FinishHandler(action);
        }
    }
}
