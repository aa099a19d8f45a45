namespace ZarnGame.Unseen;

/// <summary>The button of a phone's store. A desktop has none, so it hides itself.</summary>
public abstract class StoreSubscribeButton : SubscribeButtonBase
{
    public sealed override void Init(ShopSlotDBEntity? slot) => Object.Active = false;
}

public class SubscribeButton_Android : StoreSubscribeButton;

public class SubscribeButton_iOS : StoreSubscribeButton;
