using Engine;

namespace ZarnGame;

/// <summary>The bubbles over the lobby's button of the payment event, of which one is shown at a time.</summary>
[NeedsRect]
public class Main_PayRankButton_Hint : Component
{
    [Part] private List<SceneObject> randomHintList = [];

    public void RandomShow()
    {
        HideAll();
        if (randomHintList.Count == 0) return;
        randomHintList[RandomGenerator.nextInt(0, randomHintList.Count)].Active = true;
        if (Object.ActiveInHierarchy) GetComponent<Animator>()!.SetTrigger("Pop");
    }

    public void HideAll() => randomHintList.ForEach(static hint => hint.Active = false);

    public void Onclick_Button() => PayRankButton.OpenBoard();
}
