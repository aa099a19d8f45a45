/*
 * Shows parts of the tutorial one at a time: each step's text is read into actions, which become
 * the start actions of a new leaf, and the current tutorial runtime, which must already exist,
 * runs that leaf.
 */
namespace ZarnGame.Client;

/// <summary>The talk boxes, a question and the missile strike.</summary>
public sealed class TutorialPartsScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        Show("RunSubFunction @Conversation Welcome 0.5");
        Step("one line", () => Show("RunSubFunction @Talk ThrowDice"));
        Step("question", () => Show("RunSubFunction @Question"));
        Step("missile", () => Show("RunSubFunction @Missile"));
    }

    private static void Show(string actions)
    {
        var runtime = TutorialRuntimeManager.instance!;
        var leaf = new TutorialDataLeaf { prefabName = "Sample", template = "TutorialSample", startActions = TutorialSyntax.ReadActions(actions) };
        runtime.RunLeafFunction(runtime.GetLeafObject(leaf)!);
    }
}
