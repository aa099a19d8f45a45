using Engine;

namespace ZarnGame.Client;

/// <summary>A detail panel of the quest popup. Its object is named after the mission type that it shows.</summary>
[NeedsRect]
public abstract class QuestPanelBase : Component
{
    [Part] public SceneObject container = null!;
    public Animator? animator;

    public virtual void SetData(SortedDictionary<int, PlayerMissionDBEntity> missionDic) => Log.Error($"{Object.Name} shows one mission, not a list of them");

    public virtual void SetData(PlayerMissionDBEntity mission) => Log.Error($"{Object.Name} shows all missions of its type, not a single one");

    public abstract void ClearData();

    /// <summary>Where mission points start their flight; <c>null</c> if the panel shows none.</summary>
    public abstract Transform? getMissionPoint();

    public void OnShowAnimation()
    {
        if (animator is { IsActiveAndEnabled: true }) animator.SetTrigger("Show");
    }
}
