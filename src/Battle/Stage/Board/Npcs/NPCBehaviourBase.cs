using Engine;

namespace ZarnGame.Battle;

/// <summary>An NPC as it stands on the board. Templates for it are named after the NPC's model.</summary>
public class NPCBehaviourBase : ZarnGameObject
{
    public Animator? animator;
    private Renderer? mMeshRenderer;

    public SortingLayerNames layerName { get; protected set; }

    /// <summary>What draws the NPC itself.</summary>
    public Renderer? meshRenderer
    {
        get
        {
            if (mMeshRenderer == null && animator != null)
                mMeshRenderer = Object.GetComponentsInChildren<Renderer>().Find(static renderer => renderer is not ParticleSystem);
            return mMeshRenderer;
        }
    }

    /// <summary>Once it stands in its place and knows its NPC.</summary>
    public virtual void Init() { }

    public virtual void SetData(NPCBase npc) { }

    public virtual void RemoveGameObj(ENPCRemoveMethod removeMethod, Action? finishCallback)
    {
        Destroy(Object);
        finishCallback?.Invoke();
    }

    public void NotifyNPC(NPCNotifyDA da, Action? onFinishCallback)
    {
        if (da.notifyType == ENPCNotifyType.TurnStart) NotifyNPC_TurnStart(da, onFinishCallback);
        else if (da.notifyType == ENPCNotifyType.Special) NotifyNPC_Special(da, onFinishCallback);
    }

    /// <summary>The battle doesn't wait for the callback.</summary>
    public virtual void NotifyNPC_TurnStart(NPCNotifyDA da, Action? onFinishCallback) { }

    /// <summary>When the notice has a trigger, the battle goes on with the callback.</summary>
    public virtual void NotifyNPC_Special(NPCNotifyDA da, Action? onFinishCallback) { }

    public override void SetLayer(int x, int y, int sortingOrder)
    {
        layerName = SortingLayerExtension.LayerOfCell(x, y);
        var name = $"{layerName}";
        if (meshRenderer != null) meshRenderer.SortingLayer = name;
        foreach (var particles in Object.GetComponentsInChildren<ParticleSystem>(includeInactive: true)) particles.SortingLayer = name;
    }

    protected void Play(string trigger)
    {
        if (animator != null && animator.HasTrigger(trigger)) animator.SetTrigger(trigger);
    }
}
