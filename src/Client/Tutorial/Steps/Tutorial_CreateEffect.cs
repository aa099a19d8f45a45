using System.Numerics;

namespace ZarnGame.Client;

/// <summary>Shows an effect on the interface and finishes without waiting for it.</summary>
public class Tutorial_CreateEffect : Tutorial_SubFunctionBase
{
    public string effectName = "";

    /// <summary>In units of the world. Templates use the attribute <c>position</c> for the object's own place.</summary>
    public Vector2 effectPosition;
    public bool isDeleteOld;

    public override void RunFunctions(string param1, string param2, string param3, List<TutorialActionData> triggerActions)
    {
        base.RunFunctions(param1, param2, param3, triggerActions);
        DisplayerHandler.Instance.CreateNonBattleEffect(effectName, effectPosition, isDeleteOld);
        Finish(callFinishAction: true);
    }
}
