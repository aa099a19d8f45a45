using Engine;

namespace ZarnGame.Battle;

/// <summary>Puts all that an effect consists of before or behind what else stands on the board.</summary>
public class ObjectEffectLayerManager : Component
{
    /// <summary>What an effect has behind its middle is drawn behind the token that it is shown on.</summary>
    private static readonly int BehindToken = SortingLayerExtension.SORTINGORDER_EFFECT - SortingLayerExtension.SORTINGORDER_PLAYER_INACTIVE + 10;

    public ParticleSystem[]? all_subParticle;
    public MeshRenderer[]? all_mesh;
    public SpriteRenderer[]? all_sprite;

    /// <summary>They keep the layer and order of the template.</summary>
    public List<ParticleSystem> ignore_subParticle = [];

    /// <summary>The last one chosen.</summary>
    [NotCopied] public SortingLayerNames layerName;

    public void SetLayer(int x, int y, int sortingOrder) =>
        SetLayerWithNameAndOrder(SortingLayerExtension.LayerOfCell(x, y), sortingOrder);

    public void SetLayerWithNameAndOrder(SortingLayerNames layerName, int sortingOrder)
    {
        this.layerName = layerName;
        foreach (var renderer in Flat) Put(renderer, layerName, OrderOf(renderer, sortingOrder));
    }

    /// <summary>For wonder effects, which are drawn below the tokens.</summary>
    public void SetWonderLayer(float posX, float posZ)
    {
        layerName = posX < posZ ? SortingLayerNames.BackEffect : posX > posZ ? SortingLayerNames.FrontObjectLayer : SortingLayerNames.MiddleEffect;
        foreach (var renderer in Flat) Put(renderer, layerName, Math.Min(renderer.Order, SortingLayerExtension.SORTINGORDER_WONDER));
    }

    /// <summary>Everything, solid parts too, without remembering the layer.</summary>
    public virtual void RefreshLayer(SortingLayerNames layerName, int sortingOrder)
    {
        foreach (var renderer in All) Put(renderer, layerName, OrderOf(renderer, sortingOrder));
    }

    protected override void OnCreated()
    {
        all_subParticle ??= Collect<ParticleSystem>();
        all_mesh ??= Collect<MeshRenderer>();
        all_sprite ??= Collect<SpriteRenderer>();
    }

    protected T[] Collect<T>() where T : class => [.. Object.GetComponentsInChildren<T>(includeInactive: true)];

    protected IEnumerable<Renderer> All => Flat.Concat((all_mesh ?? []).Where(static mesh => mesh != null));

    private IEnumerable<Renderer> Flat
    {
        get
        {
            foreach (var particles in all_subParticle ?? [])
            {
                if (particles != null && !ignore_subParticle.Contains(particles)) yield return particles;
            }
            foreach (var sprite in all_sprite ?? [])
            {
                if (sprite != null) yield return sprite;
            }
        }
    }

    private int OrderOf(Renderer renderer, int sortingOrder) =>
        Transform.InverseTransformPoint(renderer.Transform.Position).Z > 0.01f ? sortingOrder - BehindToken : sortingOrder;

    protected static void Put(Renderer renderer, SortingLayerNames layerName, int sortingOrder)
    {
        renderer.SortingLayer = $"{layerName}";
        renderer.Order = sortingOrder;
    }
}
