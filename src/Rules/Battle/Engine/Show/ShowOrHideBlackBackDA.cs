/*
 * Carries one flag, so showing and hiding are the same action with opposite values.
 */
namespace ZarnGame;

public class ShowOrHideBlackBackDA : DisplayActionBase
{
    public bool isShow;

    public ShowOrHideBlackBackDA(bool isShow) => this.isShow = isShow;
}
