using Engine;

namespace ZarnGame.Battle;

/// <summary>A bomb that is thrown in an arc and shows how often it may still be passed on.</summary>
public class TimeBombBulletController : FlyingItemControllerBase
{
    public SpriteRenderer? numberSprite;

    /// <summary>Of the arc's top.</summary>
    public float height;

    [NotCopied] private float gravity;
    [NotCopied] private float v_0;

    public void SetNumSprite(int num)
    {
        if (numberSprite != null) numberSprite.Sprite = StaticDataGetter.LoadNumber_Green(num);
    }

    public override void InitController()
    {
        if (!isInit)
        {
            gravity = height * 8 / (flyTime * flyTime);
            v_0 = height * 4 / flyTime;
        }
        base.InitController();
    }

    protected override void Fly()
    {
        var time = (float)(Clock.GameTime - startTime);
        var ground = System.Numerics.Vector3.Lerp(startPosition, endPosition, time / flyTime);
        Transform.Position = ground with { Y = GetHeight(time) };
    }

    private float GetHeight(float time) => (v_0 * time) - (0.5f * gravity * time * time);
}
