namespace ZarnGame.Client;

/// <summary>Shows its object. The template says what a click on it calls, usually <c>TriggerActions</c>.</summary>
public class Tutorial_SingleClick : Tutorial_SubFunctionBase
{
    public override void RunFunctions(string param1, string param2, string param3, List<TutorialActionData> triggerActions)
    {
        base.RunFunctions(param1, param2, param3, triggerActions);
        Object.Active = true;
    }
}
