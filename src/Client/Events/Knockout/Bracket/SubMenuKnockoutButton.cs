namespace ZarnGame.Client;

/// <summary>An entry of the context menu that acts on a match.</summary>
public class SubMenuKnockoutButton : SubMenuButton
{
    public SubMenuKnockoutButton(SubMenuButtonType type, Action<SubMenuButton>? callBack = null) : base(type, callBack) =>
        checkButtonStateFuncion = static _ => ShowButtonEnum.Interatable;

    public KnockoutFightDBEntity? fightData { get; set; }
}
