/*
 * Gives callers one parameterless method through which to run an action.
 */
namespace Vardeen.Ui;

public interface IAction
{
    void perform();
}
