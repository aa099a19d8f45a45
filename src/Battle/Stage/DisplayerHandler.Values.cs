using System.Collections;
using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>Numbers that jump up where something has changed.</summary>
public partial class DisplayerHandler
{
    private static readonly string valueDisplayer = nameof(ValueDisplayer);

    /// <summary>Shows a change at a place of the stage. A change of 0 isn't shown, and calls nothing back.</summary>
    /// <param name="uiLastTime">Seconds until the number goes.</param>
    /// <param name="onFinishUI">The number has gone.</param>
    /// <param name="onReachUI">The first icon has arrived at the counter.</param>
    /// <param name="note">Stands below the number.</param>
    public void ShowValue(int playerIndex, int value, float uiLastTime, Vector3 position, EWordType str_type,
        Action? onFinishUI = null, Action? onReachUI = null, Sprite? overrideSprite = null, Material? overrideTrailMat = null, string note = "")
    {
        if (value == 0 || !ShowsValues) return;
        var id = CreateShowValueWorldToUI(playerIndex, value, position, str_type, overrideSprite, overrideTrailMat, onReachUI, note);
        StartRoutine(WaitForDisplayFinishAndCallBack(id, uiLastTime, onFinishUI));
    }

    /// <summary>Like <see cref="ShowValue"/>, from a position on the interface.</summary>
    public void ShowValueUIToUI(int playerIndex, int value, float uiLastTime, Vector3 position, EWordType str_type, Action? onFinish = null)
    {
        if (value == 0 || !ShowsValues) return;
        var id = CreateShowValueUIToUI(playerIndex, value, position, str_type);
        StartRoutine(WaitForDisplayFinishAndCallBack(id, uiLastTime, onFinish));
    }

    public void CreateGainResource_InUI(FinalRewardType rewardType, Vector3 position, int value)
    {
        if (rewardType is FinalRewardType.Money) ShowValue(0, value, 2, position, EWordType.RewardMoney);
        else if (rewardType is FinalRewardType.Diamond) ShowValue(0, value, 2, position, EWordType.RewardDiamond);
    }

    /// <returns>The number's id, see <see cref="RemoveUI"/>.</returns>
    public int CreateShowValueWorldToUI(int playerIndex, int value, Vector3 position, EWordType str_type,
        Sprite? overrideSprite = null, Material? overrideTrailMat = null, Action? onReach = null, string note = "")
    {
        var id = ShowNumber(value, position, str_type, isFromUI: false, note);
        if (str_type is EWordType.HP_Add or EWordType.Mana_Add or EWordType.Ingredient && FindCounter(playerIndex, str_type) is { } counter)
        {
            TellCounter(playerIndex, str_type,
                CreateConvergenceEffectBattleWorldToUI(value, position, counter, str_type, overrideSprite, overrideTrailMat, onReach));
        }
        return id;
    }

    public int CreateShowValueUIToUI(int playerIndex, int value, Vector3 position, EWordType str_type)
    {
        var id = ShowNumber(value, position, str_type, isFromUI: true);
        if (str_type is EWordType.HP_Add or EWordType.Mana_Add or EWordType.DiceControl && GetTargetPos(playerIndex, str_type, out var counter))
        {
            TellCounter(playerIndex, str_type, CreateConvergenceEffectBattleUIToUI(value, position, counter, str_type));
        }
        return id;
    }

    /// <summary>Removes a number when its time is over; the time stands still with the stage.</summary>
    public IEnumerator WaitForDisplayFinishAndCallBack(int uiId, float uiLastTime, Action? onFinishUI)
    {
        for (var shown = 0f; shown < uiLastTime;)
        {
            if (!isAnimPause) shown += Clock.FrameTime;
            yield return null;
        }
        RemoveUI(uiId);
        onFinishUI?.Invoke();
    }

    /// <summary>A change that has just been shown isn't covered by what comes next.</summary>
    public bool IsNumberBeingRead => ShownNumbers.Any(static number => number.IsBeingRead);

    private IEnumerable<ValueDisplayer> ShownNumbers =>
        uiDictionary.Values.Where(Exists).Select(static shown => shown.GetComponent<ValueDisplayer>()).OfType<ValueDisplayer>();

    private static bool ShowsValues => ClientBattleControllerBase.Instance is { ShouldShowUI: true };

    private int ShowNumber(int value, Vector3 position, EWordType kind, bool isFromUI, string note = "")
    {
        var id = counter.Count;
        if (UI_Parent is not { } parent || StaticDataGetter.LoadEffectObject(valueDisplayer) is not { } shown) return id;
        shown.Transform.SetParent(parent, keepWorldPlace: false);
        shown.Transform.SetAsFirstSibling();
        shown.Transform.LocalRotation = Quaternion.Identity;
        shown.Transform.LocalScale = Vector3.One;
        var number = shown.GetComponent<ValueDisplayer>()!;
        shown.Active = number.Init(value, position, kind, isFromUI);
        number.note.Content = note;
        number.MakeRoom([.. ShownNumbers]);
        uiDictionary[id] = shown;
        return id;
    }
}
