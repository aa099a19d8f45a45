/*
 * Base for responses that add just a success flag.
 */
namespace Morvia.Core.Relay.Operations;

public abstract class BoolResponseBase : ResponseBase
{
    public bool Succeed;
}
