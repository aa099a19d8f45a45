using Engine;

namespace ZarnGame;

/// <summary>Where this client's player sees the ingredients that he owns.</summary>
public interface IIngredientArea
{
    Transform IngredientIcon { get; }

    void PlayGetAnim();
}
