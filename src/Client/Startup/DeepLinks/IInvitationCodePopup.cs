namespace ZarnGame;

/// <summary>The popup in which a friend's invitation code is entered; found by type.</summary>
public interface IInvitationCodePopup
{
    /// <summary>Called after the popup has been opened.</summary>
    void SetCode(string code);
}
