namespace ZarnGame.Ui;

/// <summary>Screens of other features, known by an interface that they implement.</summary>
public partial class OverlapUIManager
{
    /// <summary>The popup that implements <typeparamref name="T"/>, loaded but not shown; <c>null</c> if there is no such class.</summary>
    public T? GetPopupImplementing<T>() where T : class =>
        ElementClasses.Names.Select(ElementClasses.Find).FirstOrDefault(typeof(T).IsAssignableFrom) is { } type
            ? GetPanel(type, EUIPanelType.Popup) as T
            : null;
}
