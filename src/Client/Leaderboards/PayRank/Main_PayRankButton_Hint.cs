using Engine;

namespace ZarnGame.Client;

/// <summary>The bubbles over the lobby's button of the payment event, of which one is shown at a time.</summary>
[NeedsRect]
public class Main_PayRankButton_Hint : Component
{
    private const double ShortestStay = 2;

    [Part] private List<SceneObject> randomHintList = [];
    private double nextAt;

    /// <summary>The lobby asks with every change of the player, which may be every frame. A bubble must have time to come in.</summary>
    public void RandomShow()
    {
        if (randomHintList.Count == 0 || Clock.GameTime < nextAt) return;
        nextAt = Clock.GameTime + ShortestStay;
        HideAll();
        randomHintList[RandomGenerator.nextInt(0, randomHintList.Count)].Active = true;
        if (Object.ActiveInHierarchy) GetComponent<Animator>()!.SetTrigger("Pop");
    }

    public void HideAll() => randomHintList.ForEach(static hint => hint.Active = false);

    public void Onclick_Button() => PayRankButton.OpenBoard();
}
