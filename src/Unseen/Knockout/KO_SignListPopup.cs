using Engine;

namespace ZarnGame.Unseen;

/// <summary>The earlier place of <see cref="Knockout_SignListPopup"/>. It does nothing.</summary>
public class KO_SignListPopup : Component;
