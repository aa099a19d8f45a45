namespace ZarnGame.Client;

public interface IPushKit
{
    /// <param name="onToken">Gets the device's push token, and every later one.</param>
    /// <param name="onLink">Gets the address of each link that a message brings.</param>
    void Initialize(Action<string> onToken, Action<string> onLink);
}
