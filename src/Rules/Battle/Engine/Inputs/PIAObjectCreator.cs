namespace ZarnGame;

/// <summary>Makes input actions from the class names of replay rows.</summary>
public static class PIAObjectCreator
{
    /// <returns>None for a name that is no input action's.</returns>
    public static PlayerInputActionBase? getObjectInstance(string className) => throw new NotImplementedException();
}
