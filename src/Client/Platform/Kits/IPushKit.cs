namespace ZarnGame;

public interface IPushKit
{
    /// <param name="onToken">Gets the device's push token, and every later one.</param>
    void Initialize(Action<string> onToken);
}
