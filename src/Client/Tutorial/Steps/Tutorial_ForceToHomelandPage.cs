/*
 * Shows the panel and then its chooser without calling Finish, so this step by itself doesn't end
 * the leaf.
 */
namespace ZarnGame.Client;

/// <summary>Opens the collection on its homeland chooser.</summary>
public class Tutorial_ForceToHomelandPage : Tutorial_SubFunctionBase
{
    public override void RunFunctions(string param1, string param2, string param3, List<TutorialActionData> triggerActions)
    {
        base.RunFunctions(param1, param2, param3, triggerActions);
        Screens.ShowPanel<NewCardDeckPanel>().ShowHomelandPage();
    }
}
