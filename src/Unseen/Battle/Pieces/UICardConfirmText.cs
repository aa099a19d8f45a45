using Engine;

namespace ZarnGame.Unseen;

/// <summary>Shows its question only for cards that need a plain confirmation.</summary>
[NeedsRect]
public class UICardConfirmText : Component
{
    [Part] public SceneObject _confirmRoot = null!;

    public void SetConfirmText(CardInfo info) => _confirmRoot.Active = info.CardCommand?.GetType() == typeof(UICardConfirmCommand);
}

/// <summary>Marks the object that holds the information of a confirmation.</summary>
public class UICardConfrimInfoDisplyer : Component;
