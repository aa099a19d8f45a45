/*
 * Moves and layers a figure and its count sprite around a token. SetOrder and SetGodNum supply the
 * index, base order and group size that GodOrder, GodSpin and GodSpinLayer read. Those three
 * compute their result from the world clock and keep no progress of their own, so they need
 * repeated calls to animate. Subclasses can replace the renderer through GetRenderer, and the
 * look, visibility and order code follows it.
 */
using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>A spirit or chest that goes with a token.</summary>
public class PossessGodBase : PossessBehaviorBase
{
    public Transform? godPos;
    public Renderer? godRigMeshRenderer;
    public ObjectEffectLayerManager? layerManager;
    public SpriteRenderer? countSprite;
    public int order;
    public int godNum;
    public int sortingLayer;
    public float radiusX = 4;
    public float radiusY = 3;
    public float speed = 1.5f;
    public float moveUp = 3;

    /// <summary>Empty for spirits without an arrival effect.</summary>
    protected virtual string ArrivalEffect => "";

    protected virtual TriggerEvent LeaveEvent => TriggerEvent.NONE;

    private float Seconds => (float)Object.World.Clock.FixedTime;

    public virtual Renderer? GetRenderer() => godRigMeshRenderer;

    public virtual void SetMaterialProperty(MaterialProperties look)
    {
        if (GetRenderer() is { } renderer) renderer.Overrides = look;
    }

    public override void Active(Action? finishCallback)
    {
        if (ArrivalEffect != "") DisplayerHandler.Instance.SetEffect(ArrivalEffect, Transform.Position, null, null);
        base.Active(finishCallback);
    }

    public override void RemoveGameObj(Action? finishCallback)
    {
        // The effect reads godPos before the base removal runs; without an event or a godPos,
        // removal goes on with no effect.
        if (LeaveEvent != TriggerEvent.NONE && godPos != null) DisplayerHandler.Instance.SetEffect(LeaveEvent, godPos.Position, null, null);
        base.RemoveGameObj(finishCallback);
    }

    public override void SetRenderActive(bool show)
    {
        SetShown(GetRenderer(), show);
        SetShown(countSprite, show);
    }

    public override void SetSortingLayer(int startLayerOrder)
    {
        SetOrder(GetRenderer(), startLayerOrder);
        SetOrder(countSprite, startLayerOrder + 1);
        if (layerManager != null) layerManager.RefreshLayer(characterLayer, startLayerOrder - 1);
    }

    /// <summary>
    /// Here order is the figure's index within its group, used for its turn in front and its lag on
    /// the orbit; sortingLayer is the base drawing order that GodOrder starts from.
    /// </summary>
    public void SetOrder(int order, int sortingLayer)
    {
        this.order = order;
        this.sortingLayer = sortingLayer;
        if (layerManager != null) layerManager.RefreshLayer(SortingLayerNames.BackEffect, order - 1);
    }

    /// <summary>How many of them the token carries.</summary>
    public void SetGodNum(int count) => godNum = count;

    /// <summary>Gods of one token swap every second which of them is in front.</summary>
    public void GodOrder()
    {
        // Also keeps a count of 0 away from the modulo below.
        if (godNum <= 1) return;
        // Steps of 2 leave room for the count sprite at place + 1. With base 10 and two gods,
        // index 0 gets 10 and index 1 gets 12 in an even second, and they swap in the next.
        var place = sortingLayer + 2 * (((int)Seconds + order) % godNum);
        SetOrder(GetRenderer(), place);
        SetOrder(countSprite, place + 1);
    }

    public void GodSpin()
    {
        if (godPos == null) return;
        // The cosine runs at three times the sine's angle, so the figure swings sideways three
        // times per rise and fall. Index 1 lags by about .35 seconds, which is 30 degrees at speed
        // 1.5.
        var (sin, cos) = (MathF.Sin(OrbitTime * speed), MathF.Cos(OrbitTime * speed * 3));
        godPos.LocalPosition = new Vector3(radiusX * cos, radiusY * sin + moveUp, 0);
    }

    /// <summary>On its way around the token it is now before it, now behind.</summary>
    public void GodSpinLayer()
    {
        var angle = speed * OrbitTime * 180 / MathF.PI % 360;
        // Each span of 60 degrees is one sideways swing, since 3 * 60 = 180, so the layer changes
        // at the outer ends of the path. A negative angle, possible while the clock is below the
        // lag, gives "GodBuff".
        var layer = angle is (>= 0 and < 60) or (>= 120 and < 180) or (>= 240 and < 300) ? "NPC" : "GodBuff";
        if (countSprite != null) countSprite.SortingLayer = layer;
        if (GetRenderer() is { } renderer) renderer.SortingLayer = layer;
    }

    /// <summary>Each next one follows twenty degrees behind.</summary>
    private float OrbitTime => Seconds - order * 20 * MathF.PI / 180;
}
