using Engine;

namespace ZarnGame.Client;

/// <summary>Counts the entries that are still in the chest.</summary>
[NeedsRect]
public class GetReward_TotalSlotPanel : Component
{
    [Part] public Text numberOfSlot = null!;
    [Part] public Animator anim = null!;

    public void Show(int remain)
    {
        Object.Active = true;
        numberOfSlot.Content = $"{remain}";
        anim.SetTrigger("Scale");
    }
}
