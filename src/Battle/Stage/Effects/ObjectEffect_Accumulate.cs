using Engine;

namespace ZarnGame.Battle;

/// <summary>An effect that shows how much of something the player whose turn it is has gathered.</summary>
public abstract class ObjectEffect_Accumulate : ObjectEffectWithTrigger
{
    public SpriteRenderer? numSprite;

    public void SetNumSprite()
    {
        if (numSprite == null || ClientBattleControllerBase.Instance is not { runtimeModel: { } model }) return;
        if (model.getPlayer(model.currentPlayerIndex) is { } player) numSprite.Sprite = StaticDataGetter.LoadNumber_Blue(Count(player));
    }

    protected abstract int Count(PlayerBase player);

    protected override void OnStarted()
    {
        SetNumSprite();
        base.OnStarted();
    }
}
